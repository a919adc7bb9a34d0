/*
 * Draws the bubble of a tool tip, fills it with one content at a time and points an arrow at the
 * thing explained. The calls build on each other: SetContent puts in the content, switches the
 * widget on and measures it, SetDirection picks the arrow, and Show places bubble and arrow using
 * the measured size. Hide only switches the widget off; the content stays until the next
 * SetContent.
 */
using System.Numerics;
using Art.Theme;
using Client.Ui.ToolTips.Content;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.ToolTips;

/// <summary>The side of its origin on which a tool tip stands.</summary>
public enum Direction
{
    /// <summary>
    /// The tool tip stands above its origin, so its arrow is the bottom one.
    /// </summary>
    Up = 0,
    Right = 1,
    Down = 2,
    Left = 3,
}

/// <summary>The paper around a tool tip's content, with an arrow towards what it explains.</summary>
public sealed class ToolTipWidget : KelvoBehavior
{
    /// <summary>
    /// Upper limit for the width of each text; shorter texts may stay narrower.
    /// </summary>
    private const float TextWidth = 520;
    private const float ArrowWidth = 36;
    private const float ArrowHeight = 14;

    private RectTransform _contentRoot;
    private RectTransform _leftArrow;
    private RectTransform _rightArrow;
    private RectTransform _topArrow;
    private RectTransform _bottomArrow;

    /// <summary>
    /// Up to date after SetContent has rebuilt the layout.
    /// </summary>
    public Vector2 localContentSize => rect.sizeDelta;

    /// <summary>The new size is known at once.</summary>
    public void SetContent(BaseToolTipContent prefab, object? context)
    {
        _contentRoot.DestroyChildren();
        var content = prefab.Instantiate(_contentRoot);
        // Filled before the texts are searched, because Fill can hide parts of the content, such
        // as the hollow of a titled tool tip.
        content.Fill(context);
        // of what is hidden no texts are found
        sceneObject.SetActive(true);
        foreach (var text in content.GetComponentsInChildren<Text>())
            text.mostWidth = TextWidth;
        // Comes last, since the texts and their width limits decide the size.
        engine.layout.Rebuild(rect);
    }

    /// <summary>
    /// The arrow sits on the side facing the origin, opposite to the direction: Right shows the
    /// left arrow. A value outside the enum hides all four.
    /// </summary>
    public void SetDirection(Direction direction)
    {
        _leftArrow.sceneObject.SetActive(direction == Direction.Right);
        _rightArrow.sceneObject.SetActive(direction == Direction.Left);
        _topArrow.sceneObject.SetActive(direction == Direction.Down);
        _bottomArrow.sceneObject.SetActive(direction == Direction.Up);
    }

    /// <summary>
    /// How far the arrow stands out, 14 for each of the four directions. A value such as
    /// (Direction)7 throws.
    /// </summary>
    public float GetLocalArrowConvexity(Direction direction)
        => Enum.IsDefined(direction) ? ArrowHeight : throw new ArgumentOutOfRangeException(nameof(direction));

    /// <summary>
    /// Does not switch the widget on; SetContent has done that.
    /// </summary>
    public void Show(Vector2 worldPosition, Vector2 localArrowOffset)
    {
        // the arrow stays clear of the round corners
        var reach = Vector2.Max(localContentSize / 2 - new Vector2(Corner.Row + ArrowWidth / 2), Vector2.Zero);
        // Along each axis the arrow may move half the size, less its own half width of 18 and the
        // corner. For a bubble too small for that, reach is 0 and the arrow stays in the middle.
        var offset = Vector2.Clamp(localArrowOffset, -reach, reach);
        // The side arrows slide only up and down, the top and bottom ones only sideways; all four
        // are set, so the order of Show and SetDirection doesn't matter here.
        _leftArrow.anchoredPosition = _rightArrow.anchoredPosition = offset with { X = 0 };
        _topArrow.anchoredPosition = _bottomArrow.anchoredPosition = offset with { Y = 0 };
        rect.position = new Vector3(worldPosition, 0);
    }

    public void Hide() => sceneObject.SetActive(false);

    protected override Node Build() => Stack(
            Stack().Stretch().As(out _contentRoot),
            Arrow(Anchor.Left, 90).As(out _leftArrow),
            Arrow(Anchor.Right, -90).As(out _rightArrow),
            Arrow(Anchor.Top, 0).As(out _topArrow),
            Arrow(Anchor.Bottom, 180).As(out _bottomArrow))
        .On(new Bubble(), true).Padding(Space.Cards).At(Anchor.Center).With<BackKeyButton>(static key => key.isClosedByAnyPress = true);

    /// <summary>
    /// The pivot is the middle of the lower edge, so the turn swings the arrow around the point
    /// where it touches its side.
    /// </summary>
    internal static Node Arrow(Anchor side, float degrees)
        => Box().On(new Bubble.Arrow()).At(side).Pivot(.5f, 0).Size(ArrowWidth, ArrowHeight).Turn(degrees);
}
