#pragma once
#include <coroutine>
#include <utility>

namespace story {

// A coroutine that may await others; a life is the outermost one.
template <class T> struct Result {
  T value{};
  void return_value(T result) { value = result; }
};
template <> struct Result<void> {
  void return_void() {}
};

template <class T = void> class [[nodiscard]] Act {
public:
  struct promise_type : Result<T> {
    std::coroutine_handle<> caller = std::noop_coroutine();
    Act get_return_object() { return Act(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() noexcept { return {}; }
    struct Return {
      bool await_ready() noexcept { return false; }
      std::coroutine_handle<> await_suspend(std::coroutine_handle<promise_type> done) noexcept
      {
        return done.promise().caller;
      }
      void await_resume() noexcept {}
    };
    Return final_suspend() noexcept { return {}; }
    void unhandled_exception() { throw; }
  };
  Act(Act&& other) noexcept : handle(std::exchange(other.handle, {})) {}
  Act& operator=(Act&& other) noexcept
  {
    std::swap(handle, other.handle);
    return *this;
  }
  ~Act()
  {
    if (handle) handle.destroy();
  }
  void start() { handle.resume(); }
  bool isOver() const { return handle.done(); }

  bool await_ready() { return false; }
  std::coroutine_handle<> await_suspend(std::coroutine_handle<> caller)
  {
    handle.promise().caller = caller;
    return handle;
  }
  T await_resume()
  {
    if constexpr (!std::is_void_v<T>) return handle.promise().value;
  }

private:
  using Handle = std::coroutine_handle<promise_type>;
  explicit Act(Handle handle) : handle(handle) {}
  Handle handle;
};
using Life = Act<>;

}
