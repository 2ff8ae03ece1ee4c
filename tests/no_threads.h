// A machine that has no room for another thread.
#pragma once
#include <gtest/gtest.h>
#include <pthread.h>

class NoThreads {
public:
  NoThreads()
  {
    pthread_attr_t vast;
    pthread_getattr_default_np(&usual);
    pthread_attr_init(&vast);
    pthread_attr_setstacksize(&vast, size_t(1) << 46);
    EXPECT_EQ(pthread_setattr_default_np(&vast), 0);
  }
  ~NoThreads() { pthread_setattr_default_np(&usual); }

private:
  pthread_attr_t usual;
};
