/*
 * Sets the picture and colour of the title of a letter.
 */
using Orvex;

namespace Client.Ui.Views.Mail.Letters;

public class TitleView
{
    public Sprite sprite;
    public Color color;
}
