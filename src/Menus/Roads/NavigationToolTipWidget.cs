using Art.Icons;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Roads;

/// <summary>A stop that is worth scrolling to.</summary>
/// <param name="title">Its level; may be empty.</param>
public sealed record RoadLandmark(int index, string icon, string title = "");

/// <summary>Points to a landmark that lies beyond one edge of the window.</summary>
public sealed class NavigationToolTipWidget(bool pointsLeft) : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private Image _icon;
    private SceneObject _ball;
    private Text _titleText;
    private RoadLandmark? _landmark;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public int targetStageIndex { get; private set; }

    public void Fill(RoadLandmark? landmark)
    {
        sceneObject.SetActive(landmark != null);
        if (landmark == null || landmark == _landmark)
            return;
        _landmark = landmark;
        targetStageIndex = landmark.index;
        _icon.sprite = Icons.Sprite(landmark.icon);
        _titleText.text = landmark.title;
        _ball.SetActive(landmark.title.Length > 0);
    }

    protected override Node Build()
    {
        Node[] parts = [Sign(pointsLeft ? "back" : "next", 28), Ball(Palette.azure, 44, out _titleText).As(out _ball), Box().Size(46, 46).As(out _icon)];
        return Clickable(Row(pointsLeft ? parts : [.. parts.Reverse()])).On(new Paper(30, false), true)
            .Padding(Space.Row, 0).Spacing(Space.Small).Height(60).With<Popping>().As(out _clickRegistrator);
    }
}
