// A file of its own, since X takes names like None and KeyPress for itself.
#include "platform/clipboard.h"

#include <X11/Xatom.h>
#include <X11/Xlib.h>
#include <memory>
#include <poll.h>

namespace {

// False when nothing happens for a second.
bool next(Display* screen, XEvent& event)
{
  pollfd line{.fd = ConnectionNumber(screen), .events = POLLIN, .revents = 0};
  while (!XPending(screen))
    if (poll(&line, 1, 1000) <= 0) return false;
  XNextEvent(screen, &event);
  return true;
}

}

std::string clipboardInPieces()
{
  std::unique_ptr<Display, int (*)(Display*)> connection(XOpenDisplay(nullptr), XCloseDisplay);
  Display* screen = connection.get();
  if (!screen) return "";
  Window asking = XCreateSimpleWindow(screen, DefaultRootWindow(screen), 0, 0, 1, 1, 0, 0, 0);
  XSelectInput(screen, asking, PropertyChangeMask);
  Atom utf8 = XInternAtom(screen, "UTF8_STRING", False), pieces = XInternAtom(screen, "INCR", False);
  XConvertSelection(screen, XInternAtom(screen, "CLIPBOARD", False), utf8, utf8, asking, CurrentTime);

  std::string text;
  bool isAnswered = false;
  for (XEvent event; next(screen, event);) {
    if (event.type == SelectionNotify) {
      if (event.xselection.property == None) return "";
      isAnswered = true;
    } else if (!isAnswered || event.type != PropertyNotify || event.xproperty.state != PropertyNewValue) continue;

    Atom type;
    int bits;
    unsigned long size, left;
    unsigned char* bytes = nullptr;
    XGetWindowProperty(screen, asking, utf8, 0, 1 << 28, True, AnyPropertyType, &type, &bits, &size, &left, &bytes);
    if (type == utf8) text.append(reinterpret_cast<char*>(bytes), size);
    XFree(bytes);
    if (event.type == SelectionNotify ? type != pieces : size == 0) return text;
  }
  return "";
}
