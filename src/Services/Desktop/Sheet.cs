using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

/// <summary>A panel of the platform, not a menu of the game: it takes all input, and the game is paused below it.</summary>
public abstract class Sheet : KelvoBehavior
{
    private const float ShowSeconds = .2f;

    private Node _paper = null!;
    private Image _backdrop = null!;
    private float _age;

    /// <summary>Comes after the sheet's answer, so that one sheet can lead to the next within one pause.</summary>
    internal event Action? onGone;

    internal Sprite backdrop { set => _backdrop.sprite = value; }

    /// <summary>A text from outside, in which nothing is a tag.</summary>
    protected static Node Verbatim(string text, TextStyle style) => Text("", style).With<Text>(label => (label.showsTags, label.text) = (true, text));

    protected static Action<Node> OnClick(Action action) => node => node.With<UiInputClickRegistrator>(click => click.SetOnClick(action));

    protected void Close(Action? answer = null)
    {
        if (sceneObject.isDestroyed)
            return;
        sceneObject.Destroy();
        try
        {
            answer?.Invoke();
        }
        finally
        {
            onGone?.Invoke();
        }
    }

    /// <summary>Paper over the blurred game, with the ribbon that every sheet has.</summary>
    protected Node Frame(float width, Node paper) => Box(
        Box(Veil(.62f)).Fill().With<Image>(image => image.sprite = new Room().ToSprite()).As(out _backdrop),
        Growing(paper.On(new Paper(), true).Width(width).Fit(false).Add(Ribbon(Palette.petrol, "SheetLocal")).As(out _paper))).Fill();

    protected Node Frame(SKColor color, string icon, string titleKey, params Node?[] content) => Frame(1200, NoticeContent(color, icon, titleKey, content));

    /// <summary>With a title and a close button.</summary>
    protected Node Frame(float width, string titleKey, Action onClose, params Node?[] content) => Frame(
        width,
        Column([Text(titleKey, DialogTitle), .. content, CloseButton(onClose)]).Padding(Space.Margin).Spacing(Space.Cards).Align(Anchor.TopLeft).Stretch());

    protected static Node CloseButton(Action onClose) => RoundButton(Other, "close").Style(Closes, OnClick(onClose)).At(Anchor.TopRight, 28, 28);

    /// <summary>A hollow in which a column of any length scrolls.</summary>
    protected static Node ScrollWell(out SceneObject column, params Node?[] content) => Box(
        Scroll(RectAxis.Vertical, Column(content).Padding(Space.Cards).Spacing(Space.Snug).Align(Anchor.TopLeft).Stretch().As(out column), out _).Fill(2))
        .Style(Well);

    protected static void Refill(SceneObject parent, IEnumerable<Node> children)
    {
        foreach (var child in parent.transform.children.ToArray())
            child.sceneObject.Destroy();
        new Node(parent).Add([.. children]);
    }

    protected override void OnUpdate()
    {
        if (_age >= ShowSeconds)
            return;
        _age += frame.unscaledDeltaTime;
        var shown = float.Min(1, _age / ShowSeconds);
        _paper.Alpha(shown).Scale(float.Lerp(.94f, 1, shown * (2 - shown)));
    }
}

/// <summary>Asks for a yes or a no.</summary>
public abstract class QuestionSheet : Sheet
{
    public Action<bool>? onAnswered { get; set; }

    protected Node Answer(bool answer, Node button) => button.Style(OnClick(() => Close(() => onAnswered?.Invoke(answer))));
}
