using Art.Theme;
using Client.Core.Assistants;
using Client.Core.Cues;
using Client.Core.Players;
using Common.Core.Common.Ui;
using MatchContext = Common.Core.Pool8Match.Context;
using Common.Core.Pool8Match.Ui;
using Common.Ui.Views;
using Orvex;
using Ui.Templates;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Dialogs;

/// <summary>Who plays, and with what.</summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class CorePlayerInfoDialog : KelvoBehavior
{
    public const string DialogName = "CorePlayerInfoDialog";

    private const float Width = 700;
    private const float AvatarSize = 112;

    private Text _basicName;
    private Text _premiumName;
    private CoreProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private CoreCueCardWidget _coreCueCardWidget;
    private CoreAssistantCardWidget _assistantWidget;
    private SceneObject _opponentReactionsShowingLockerWidgetGo;
    private CoreParametersBoosterCardInfoWidget _coreParametersBoosterCardInfoWidget;

    public void Prepare(Context context)
    {
        _basicName.text = _premiumName.text = context.nickname.value;
        _basicName.sceneObject.SetActive(!context.nickname.isPremium);
        _premiumName.sceneObject.SetActive(context.nickname.isPremium);
        _avatarWidget.Fill(context.avatar);
        _accountProgressLevelWidget.SetLevelIndex(context.accountProgressLevelIndex);
        _accountProgressLevelWidget.SetBackground(context.levelBackground);
        _coreParametersBoosterCardInfoWidget.Prepare(context.coreParametersBoosterCardInfoWidgetContext);
        _coreCueCardWidget.Prepare(context.cue);
        _assistantWidget.sceneObject.SetActive(context.matchAssistant != null);
        if (context.matchAssistant != null)
            _assistantWidget.Prepare(context.matchAssistant);
        _opponentReactionsShowingLockerWidgetGo.SetActive(context.needShowOpponentReactionShowingLockerWidget);
    }

    protected override Node Build() => MatchDialog(
        Row(
            Box(
                New(out _avatarWidget).Fill(),
                New(out _accountProgressLevelWidget).At(Anchor.BottomRight, 8, -4).Size(40, 40))
            .Size(AvatarSize, AvatarSize),
            Stack(
                Text("", Title).With<Text>(name => name.showsTags = true).As(out _basicName),
                Text("", Title).With<Text>(name =>
                {
                    name.showsTags = true;
                    name.color = Palette.honey.ToColor();
                }).As(out _premiumName)))
        .Spacing(Space.Cards),
        Width,
        New(out _coreCueCardWidget),
        New(out _coreParametersBoosterCardInfoWidget),
        New(out _assistantWidget),
        New(out OpponentReactionsShowingLockerWidget _).As(out _opponentReactionsShowingLockerWidgetGo));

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
