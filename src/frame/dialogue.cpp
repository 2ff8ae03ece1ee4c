#include "frame/dialogue.h"

#include "stage/painter.h"

void NewTextBox(Line line)
{
  if (exists<obj_Text>()) create<obj_Text_Queued>(0, 0).line = std::move(line);
  else create<obj_Text>(0, 0).line = std::move(line);
}

obj_Text::obj_Text()
{
  pinned = true;
  depth = -9'999'990;
}

Box obj_Text::answerBox(int answer)
{
  double top = 78 + answer * 22;
  return {300, top, 478, top + 18};
}

void obj_Text::onPressAnywhere(Pointer pointer)
{
  if (line.answers.empty()) return close();
  for (int answer = 0; answer < int(line.answers.size()); answer++)
    if (answerBox(answer).contains(pointer.x, pointer.y)) {
      Line asked = std::move(line);
      close();
      if (asked.onAnswer && !asked.originInstance.isLost()) asked.onAnswer(answer);
      return;
    }
}

void obj_Text::close()
{
  if (auto* next = oldest<obj_Text_Queued>()) {
    line = std::move(next->line);
    next->remove();
  } else {
    remove();
  }
}

void obj_Text::onDraw(Painter& painter) const
{
  Box panel{60, 12, 478, 74};
  painter.box({panel.left - 1, panel.top - 1, panel.right + 1, panel.bottom + 1}, rgb(0x0c1030));
  painter.box(panel, rgb(0x5a80c8));
  painter.box({panel.left + 1, panel.top + 1, panel.right - 1, panel.bottom - 1}, rgb(0x1b2458));
  painter.shadowedText(panel.left + 10, panel.top + 9, line.speaker, rgb(0xffd95a), rgb(0x0a0c24));
  painter.text(panel.left + 10, panel.top + 25, textFont.wrapped(line.message, 396), white, Align::Left, 12);
  for (int answer = 0; answer < int(line.answers.size()); answer++) {
    Box box = answerBox(answer);
    painter.box(box, rgb(0x5a80c8));
    painter.box({box.left + 1, box.top + 1, box.right - 1, box.bottom - 1}, rgb(0x1b2458));
    painter.text(box.left + 8, box.top + 5, line.answers[size_t(answer)], white);
  }
}
