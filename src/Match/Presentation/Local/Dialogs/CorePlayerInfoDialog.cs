using Client.Core.Assistants;
using Client.Core.Cues;
using Client.Core.Players;
using Common.Core.Common.Ui;
using Common.Core.Hud;
using Common.Ui.Views;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using MatchContext = Common.Core.Pool8Match.Context;
using OpponentReactionsShowingLockerWidget = Common.Core.Pool8Match.Ui.OpponentReactionsShowingLockerWidget;

namespace Client.Core.Dialogs;

/// <summary>Who plays, and with what.</summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class CorePlayerInfoDialog : KelvoBehavior, IExample
{
    public const string DialogName = "CorePlayerInfoDialog";

    private const float Width = 700;

    private PlayerHeading _heading;
    private CoreCueCardWidget _coreCueCardWidget;
    private CoreAssistantCardWidget _assistantWidget;
    private SceneObject _opponentReactionsShowingLockerWidgetGo;
    private CoreParametersBoosterCardInfoWidget _coreParametersBoosterCardInfoWidget;

    public void Prepare(Context context)
    {
        _heading.Show(context.nickname.value, context.nickname.isPremium, context.avatar, context.accountProgressLevelIndex, context.levelBackground);
        _coreParametersBoosterCardInfoWidget.Prepare(context.coreParametersBoosterCardInfoWidgetContext);
        _coreCueCardWidget.Prepare(context.cue);
        _assistantWidget.sceneObject.SetActive(context.matchAssistant != null);
        if (context.matchAssistant != null)
            _assistantWidget.Prepare(context.matchAssistant);
        _opponentReactionsShowingLockerWidgetGo.SetActive(context.needShowOpponentReactionShowingLockerWidget);
    }

    public void ShowExample() => PlayerInfo.Show(Billiard8Pool.instance.parameters.opponentIndex);

    protected override Node Build() => MatchDialog(
        New(out _heading),
        Width,
        New(out _coreCueCardWidget),
        New(out _coreParametersBoosterCardInfoWidget).Flex(),
        New(out _assistantWidget).Flex(),
        New(out OpponentReactionsShowingLockerWidget _).Flex().As(out _opponentReactionsShowingLockerWidgetGo));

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
