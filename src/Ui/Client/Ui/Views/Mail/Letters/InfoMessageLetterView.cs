/*
 * Describes a letter with a text message and no goods.
 */
namespace Client.Ui.Views.Mail.Letters;

public class InfoMessageLetterView : BaseLetterView
{
    public string message;
}
