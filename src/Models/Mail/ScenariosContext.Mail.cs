using Client.Mail;
using Client.Ui.Mail;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public Mailbox mailbox { get; }
    public MailBadgesCounter mailBadgesCounter { get; }
    public LetterContentWidgetPrefabProvider letterContentWidgetPrefabProvider => field ??= new(Orvex.Engine.current.resources);

    private Mailbox CreateMailbox() => new(
        new SeasonRewardsLettersWatcher(this),
        new GoodAccrualLettersWatcher(this),
        new InfoMessageLettersWatcher(this),
        new WinStreakRewardsLettersWatcher(this),
        new PatchNotesLettersWatcher(this));
}
