using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.PottedBallsReward;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Orvex.Utilities.Transform;
using SkelmoAnimationsLibrary;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>The poster of the box that potted balls earn: being filled, ready, or still to come back.</summary>
[Original("Prefabs/Widgets/PottedBallsRewardLobbyWidget")]
public sealed class PottedBallsRewardLobbyWidget : KelvoBehavior, IExample
{
    private readonly Color _refreshAnimationColor = Color.Hex(0x6E8A86);
    private UiInputClickRegistrator _clickRegistrator;
    private SceneObject _activeContentGo;
    private SceneObject _consumeAvailableContentGo;
    private SceneObject _waitUntilRefreshContentGo;
    private SceneObject _collectingPottedBallsContentGo;
    private RectTransform _animationRoot;
    private Text _titleText;
    private TimerWidget _refreshTimer;
    private ProgressBarWidget _progressBarWidget;
    private Text _progressText;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <param name="context">None while there is no such reward.</param>
    public void Prepare(Context? context)
    {
        _activeContentGo.SetActive(context != null);
        if (context == null)
            return;
        var view = context.pottedBallsRewardData;
        _titleText.text = context.titleText;
        _consumeAvailableContentGo.SetActive(view is ConsumeAvailableView);
        _waitUntilRefreshContentGo.SetActive(view is WaitUntilRefreshView);
        _collectingPottedBallsContentGo.SetActive(view is CollectingPottedBallsView);
        switch (view)
        {
            case ConsumeAvailableView:
                break;
            case WaitUntilRefreshView waiting:
                _refreshTimer.Launch(waiting.timeLeftProvider);
                break;
            case CollectingPottedBallsView collecting:
                _progressBarWidget.SetProgress(collecting.pottedBallsCount, collecting.requiredBallsCount, _progressText);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(context));
        }
        _animationRoot.DestroyChildren();
        _animationRoot.GetOrAdd<CanvasGroup>().color = view is WaitUntilRefreshView ? _refreshAnimationColor : Color.White;
        var box = context.lootBoxAnimationPrefab.Instantiate(_animationRoot);
        box.rect.Stretch();
        box.Play(LootBoxAnimations.IdleClosed, true, 0);
    }

    public void ShowExample() => Prepare(new Context
    {
        pottedBallsRewardData = new CollectingPottedBallsView { pottedBallsCount = 9, requiredBallsCount = 25 },
        titleText = "Pot box",
        lootBoxAnimationPrefab = LootBoxSkeletons.Create(LootBoxes.all["pot"]),
    });

    protected override Node Build() => Box(
        Clickable(Poster(Palette.dailyRack,
                Box().At(Anchor.TopRight, -Space.Row, -Space.Row).Size(132, 132).As(out _animationRoot),
                Text("PottedBallsCaption", Small),
                Text("", PosterHeading).As(out _titleText),
                Tag(Palette.fern, Text("PottedBallsOpen", SmallNumber)).Height(36).Flex().Style(Ready).As(out _consumeAvailableContentGo),
                Row(New(out _refreshTimer)).Height(36).As(out _waitUntilRefreshContentGo),
                ProgressBar(Palette.honey, 36, out _progressBarWidget).Add(BarText(out _progressText)).Flex().As(out _collectingPottedBallsContentGo)))
            .Spacing(Space.Small).Fill().As(out _clickRegistrator).As(out _activeContentGo)).Size(300, 280);

    public sealed class Context
    {
        public required BaseView pottedBallsRewardData;

        /// <summary>The name of the box.</summary>
        public required string titleText;

        public required CanvasSkeleton lootBoxAnimationPrefab;
    }
}
