/*
 * Fills a dialog about one participant with their name, avatar, level, cue, booster and assistant.
 * Build creates the widgets and stores them in the fields; Prepare then copies a Context into
 * them, so it needs a built dialog. Parts that don't apply to the participant are switched off
 * rather than removed, which lets the same dialog be prepared again for somebody else.
 */
using Client.Core.Assistants;
using Client.Core.Cues;
using Common.Core.Common.Ui;
using Common.Core.Pool8.UI;
using Common.Ui.Views;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;
using MatchContext = Common.Core.Pool8Match.Context;
using OpponentReactionsShowingLockerWidget = Common.Core.Pool8Match.Ui.OpponentReactionsShowingLockerWidget;

namespace Client.Core.Dialogs;

/// <summary>Who plays, and with what.</summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class CorePlayerInfoDialog : KelvoBehavior
{
    public const string DialogName = "CorePlayerInfoDialog";

    private const float Width = 700;

    private Text _basicName;
    private Text _premiumName;
    private ProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private CoreCueCardWidget _coreCueCardWidget;
    private CoreAssistantCardWidget _assistantWidget;
    /// <summary>
    /// Only the scene object is kept, since the dialog just switches this widget on or off. Its
    /// lock state is its own business: it reads and follows that by itself.
    /// </summary>
    private SceneObject _opponentReactionsShowingLockerWidgetGo;
    private CoreParametersBoosterCardInfoWidget _coreParametersBoosterCardInfoWidget;

    public void Prepare(Context context)
    {
        // Both texts get the nickname, but just one of them is active, so a premium name has its
        // own look without restyling a text.
        _basicName.text = _premiumName.text = context.nickname.value;
        _basicName.sceneObject.SetActive(!context.nickname.isPremium);
        _premiumName.sceneObject.SetActive(context.nickname.isPremium);
        _avatarWidget.Prepare(context.avatar);
        _accountProgressLevelWidget.Prepare(context.accountProgressLevelIndex, context.levelBackground);
        // Null is passed on when there is no booster, so the widget has to cope with that itself,
        // unlike the assistant card below.
        _coreParametersBoosterCardInfoWidget.Prepare(context.coreParametersBoosterCardInfoWidgetContext);
        _coreCueCardWidget.Prepare(context.cue);
        // Set in both directions, so that a card hidden for one participant comes back for the
        // next. Prepare is skipped on null and the hidden card keeps its former content.
        _assistantWidget.sceneObject.SetActive(context.matchAssistant != null);
        if (context.matchAssistant != null)
            _assistantWidget.Prepare(context.matchAssistant);
        _opponentReactionsShowingLockerWidgetGo.SetActive(context.needShowOpponentReactionShowingLockerWidget);
    }

    protected override Node Build() => MatchDialog(
        PlayerHeading(out _avatarWidget, out _accountProgressLevelWidget, out _basicName, out _premiumName),
        Width,
        New(out _coreCueCardWidget),
        New(out _coreParametersBoosterCardInfoWidget),
        New(out _assistantWidget),
        New(out OpponentReactionsShowingLockerWidget _).As(out _opponentReactionsShowingLockerWidgetGo));

    /// <summary>
    /// What Prepare needs to know. The nickname, avatar and cue have no usable default and must be
    /// set by the caller; the nullable members may be left out.
    /// </summary>
    public class Context
    {
        public MatchContext.Participant.Nickname nickname = null!;
        public ProfileAvatarView avatar = null!;
        public MatchContext.Participant.CueDeck.Cue cue = null!;

        /// <summary>None without one in the deck.</summary>
        public MatchAssistant? matchAssistant;
        public bool needShowOpponentReactionShowingLockerWidget;
        public int accountProgressLevelIndex;

        /// <summary>None for the usual one.</summary>
        public SceneObject? levelBackground;

        /// <summary>None without a booster.</summary>
        public CoreParametersBoosterCardInfoWidget.Context? coreParametersBoosterCardInfoWidgetContext;
    }
}
