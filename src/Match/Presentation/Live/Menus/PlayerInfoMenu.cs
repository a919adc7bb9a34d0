/*
 * Fills a dialog with one player's cue, name, level, assistant and booster card, for the local
 * player or the opponent. Build creates the widgets, Prepare then copies a Context into them, and
 * ShowExample does the same with sample data. The menu acts on no press itself: callers listen to
 * the click registrators it exposes.
 */
using Common.Core.Common.Ui;
using Common.Core.Hud;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.UI;

/// <summary>Who a player is, and what they play with.</summary>
public sealed partial class PlayerInfoMenu : BaseMenu, IMenu<PlayerInfoMenu.Context>
{
    private PlayerHeading _heading;
    private SceneObject _assistantPanel;
    private AssistantCardWidget _assistantWidget;
    private CueCardWidget _cueCardWidget;
    private OpponentReactionsShowingLockerWidget _opponentReactionsShowingLockerWidget;
    private CoreParametersBoosterCardInfoWidget _coreParametersBoosterCardInfoWidget;
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundCloseClickRegistrator;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IUiInputClickRegistrator backgroundCloseClickRegistrator => _backgroundCloseClickRegistrator;
    public OpponentReactionsShowingLockerWidget opponentReactionsShowingLockerWidget => _opponentReactionsShowingLockerWidget;
    /// <summary>
    /// Reads through the widget, so Build must have filled that field first; the other accessors
    /// only hand out their field.
    /// </summary>
    public IUiInputClickRegistrator opponentReactionsShowingLockerClickRegistrator => _opponentReactionsShowingLockerWidget.clickRegistrator;

    /// <summary>
    /// Needs the fields that Build fills. The optional parts are switched on or off each time, so a
    /// second call with another player's context leaves no assistant or locker of the previous one
    /// in view.
    /// </summary>
    public void Prepare(Context context)
    {
        _cueCardWidget.Refresh(context.cueCardWidgetContext);
        _heading.Show(
            context.nickname.value, context.nickname.isPremium, context.profileAvatarView, context.accountLevelIndex, context.accountLevelBackground);
        _assistantPanel.SetActive(context.assistantCardWidgetContext != null);
        // Without an assistant the widget keeps its old contents, hidden with the panel.
        if (context.assistantCardWidgetContext != null)
            _assistantWidget.Prepare(context.assistantCardWidgetContext);
        // Passed on even when null; unlike the assistant, this card isn't switched off here.
        _coreParametersBoosterCardInfoWidget.Prepare(context.coreParametersBoosterContext);
        _opponentReactionsShowingLockerWidget.sceneObject.SetActive(context.isOpponent);
        // The lock state is read for opponents only. For the local player
        // isOpponentReactionsShowingLocked has no effect.
        if (context.isOpponent)
            _opponentReactionsShowingLockerWidget.Refresh(context.isOpponentReactionsShowingLocked);
    }

    public override void ShowExample()
    {
        // Shows the fullest layout, with both an assistant and the opponent's locker. Index 20
        // stands for level 21, as levels are counted from 0.
        Prepare(new Context
        {
            cueCardWidgetContext = Examples.cueCard,
            nickname = new Context.Nickname { value = "Ottoline" },
            profileAvatarView = Examples.CreateAvatar("cat"),
            accountLevelIndex = 20,
            assistantCardWidgetContext = Examples.assistant,
            coreParametersBoosterContext = Examples.boosterCard,
            isOpponent = true,
        });
        base.ShowExample();
    }

    public class Context
    {
        public CueCardWidget.Context cueCardWidgetContext = null!;
        public Nickname nickname = null!;
        public ProfileAvatarView profileAvatarView = null!;

        /// <summary>Counted from 0.</summary>
        public long accountLevelIndex;

        /// <summary>None for the usual one.</summary>
        public SceneObject? accountLevelBackground;

        /// <summary>None for a player without one.</summary>
        public AssistantCardWidget.Context? assistantCardWidgetContext;
        public CoreParametersBoosterCardInfoWidget.Context? coreParametersBoosterContext;
        public bool isOpponent;
        public bool isOpponentReactionsShowingLocked;

        public class Nickname
        {
            public string value = "";
            public bool isPremium;
        }
    }
}
