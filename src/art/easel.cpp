#include "art/easel.h"

art::Figure& art::easel()
{
  thread_local Figure figure;
  figure.clear();
  figure.setView(0.45, 0.12);
  figure.setZoom(1);
  return figure;
}
