/*
 * Describes a patch notes letter, whose texts are localization keys, with attached goods.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Mail.Letters;

public class PatchNotesLetterView : BaseLetterView
{
    public string contentTitleLocalizeKey;
    public string contentDescriptionLocalizeKey;
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;
}
