/*
 * Holds what the different letters of the mailbox share: identity, title, read state, badges and
 * remaining time.
 */
using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Mail.Letters;

public abstract class BaseLetterView
{
    public string key;
    public string localizedTitle;
    public IDynamicDataProvider<TimeSpan> deleteTime;
    /// <summary>
    /// Null when no time of receipt is known.
    /// </summary>
    public DateTime? receivedUtc;
    public bool isRead;
    public BadgesCount badgesCount;
    public TitleView titleView;
}
