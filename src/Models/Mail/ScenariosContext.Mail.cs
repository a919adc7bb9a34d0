using Client.Mail;
using Client.Ui.Mail;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public Mailbox mailbox => field ??= new(
        new SeasonRewardsLettersWatcher(this),
        new GoodAccrualLettersWatcher(this),
        new InfoMessageLettersWatcher(this),
        new WinStreakRewardsLettersWatcher(this),
        new PatchNotesLettersWatcher(this));

    public MailBadgesCounter mailBadgesCounter => field ??= new(mailbox);
    public LetterContentWidgetPrefabProvider letterContentWidgetPrefabProvider => field ??= new(Orvex.Engine.current.resources);
}
