using System.Collections;
using Art.Theme;
using Common.CancellationToken;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.RateUs;

/// <summary>Asks for stars, and for a word on what to mend when they are few.</summary>
[Original("Prefabs/Menus/RateUsMenu")]
public sealed class RateUsMenu : BaseMenu, IMenu<RateUsMenu.Context>
{
    private StarWidget[] _starWidgets;
    private CommentWidget _commentWidget;
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _sendClickRegistrator;
    private PingPongAnimationController _commentShownAnimationController;
    private IAsyncOperation? _showCommentAnimationOperation;
    private int _minGoodRate;

    public IReadOnlyList<StarWidget> starWidgets => _starWidgets;
    public CommentWidget commentWidget => _commentWidget;
    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator sendClickRegistrator => _sendClickRegistrator;

    /// <summary>0 before the first choice.</summary>
    public int rate { get; private set; }

    private bool isLow => rate > 0 && rate < _minGoodRate;

    public void Prepare(Context context)
    {
        (_minGoodRate, rate, _showCommentAnimationOperation) = (context.minGoodRate, 0, null);
        foreach (var (index, star) in _starWidgets.Index())
            star.Prepare(index);
        _commentWidget.Prepare();
        _commentShownAnimationController.SetNormalizedTimeWithStop(0);
    }

    public IAsyncOperation SetStarsFill(int count, ICancellationToken cancellationToken)
    {
        if (_showCommentAnimationOperation is { isFinished: false })
            throw new Exception("Operation is already running");
        foreach (var star in _starWidgets)
            star.SetFill(star.index < count, star.index == count - 1);
        var wasLow = isLow;
        rate = count;
        return _showCommentAnimationOperation = this.StartOperation(MoveComment(wasLow, cancellationToken));
    }

    public override void ShowExample()
    {
        Prepare(new Context(4));
        base.ShowExample();
        SetStarsFill(3, new CancellationToken());
    }

    protected override Node Build()
    {
        var comment = New(out _commentWidget).Flex().As(out _commentShownAnimationController);
        _commentShownAnimationController.Clip(.25f)
            .Track(value => comment.Height(value), 0, CommentWidget.Height)
            .Track(value => comment.alpha = value, 0, 1, .1f);
        return Dialog(out _closeClickRegistrator, out UiInputClickRegistrator _,
            Text("RateUsTitle", DialogTitle),
            Text("RateUsText", Message),
            Column(Row(Many(5, out _starWidgets)).Spacing(Space.Row), comment).Flex(),
            Buttons(Button(Receive, "RateUsSend").As(out _sendClickRegistrator)));
    }

    private IEnumerator MoveComment(bool wasShown, ICancellationToken cancellationToken)
    {
        if (wasShown == isLow)
            yield break;
        var end = isLow ? 1 : 0;
        _commentShownAnimationController.Play(isLow);
        while (_commentShownAnimationController.normalizedTime != end && !cancellationToken.IsCancellationRequested())
            yield return null;
        _commentShownAnimationController.SetNormalizedTimeWithStop(end);
        _commentWidget.DisplayComment(isLow);
    }

    public sealed record Context(int minGoodRate);
}

public sealed class StarWidget : KelvoBehavior
{
    private const float Size = 116;

    private UiInputClickRegistrator _clickRegistrator;
    private SceneObject _fillGO;
    private SceneObject _fxGO;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public int index { get; private set; }

    public void Prepare(int starIndex)
    {
        index = starIndex;
        SetFill(false, false);
    }

    public void SetFill(bool isFilled, bool isClicked)
    {
        _fillGO.SetActive(isFilled);
        _fxGO.SetActive(isClicked);
    }

    protected override Node Build() => Clickable(Box(
            Rays(Palette.honey.Fade(.7f), Size * 1.7f).At(Anchor.Center).As(out _fxGO),
            Icon("star", Size).At(Anchor.Center).With<Image>(star => star.color = Palette.walnut.Fade(.2f).ToColor()),
            Icon("star", Size).At(Anchor.Center).With<Popping>().As(out _fillGO)))
        .With<TouchArea>().Size(Size, Size).As(out _clickRegistrator);
}

public sealed class CommentWidget : KelvoBehavior
{
    public const float Height = 130;
    private const int CharacterLimit = 200;

    private TextInput _inputField;
    private Text _charCounter;
    private CanvasGroup _group;

    public string comment => _inputField.text;

    public void Prepare()
    {
        _inputField.text = "";
        Refresh();
        DisplayComment(false);
    }

    public void DisplayComment(bool isShown)
    {
        _charCounter.sceneObject.SetActive(isShown);
        _group.blocksRaycasts = isShown;
        if (!isShown && _inputField.isFocused)
            _inputField.Leave();
    }

    protected override Node Build()
    {
        var root = Box(
            Field("RateUsComment").As(out _inputField).Anchor(0, 1, 1, 1).Pivot(.5f, 1),
            Text("", Small).At(Anchor.BottomRight).As(out _charCounter));
        _inputField.rect.anchoredPosition = new(0, -Space.Cards);
        _inputField.rect.sizeDelta = _inputField.rect.sizeDelta with { X = 0 };
        _inputField.limit = CharacterLimit;
        _inputField.onValueChanged += _ => Refresh();
        return root.Height(0).As(out _group);
    }

    private void Refresh() => _charCounter.text = $"{_inputField.length}/{_inputField.limit}";
}
