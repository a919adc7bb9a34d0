using System.Threading.Tasks;
using Art.Table;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

/// <summary>Explains what is new in a level. Its button comes when there has been time to read.</summary>
[Original("Prefabs/Menus/Pve/Match/TutorialMenu")]
public sealed class TutorialMenu : BaseMenu, IMenu<TutorialMenu.Context>
{
    private RectTransform _root;
    private UiInputClickRegistrator _closeClickRegistrator;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;

    public void Prepare(Context context)
    {
        _root.DestroyChildren();
        context.content.Instantiate(_root);
        _closeClickRegistrator.sceneObject.SetActive(false);
    }

    public void SetCloseAvailable() => _closeClickRegistrator.sceneObject.SetActive(true);

    public override void ShowExample()
    {
        Prepare(new Context(TutorialCard.CreateOriginal("Potting")));
        SetCloseAvailable();
        base.ShowExample();
    }

    protected override Node Build() => FadingOverlay(
        Veil(.7f),
        Growing(Box(
            Stack().At(Anchor.Center).Fit().As(out _root),
            BigButton(Start, "LevelTutorialClose").Style(Closes).With<Popping>().At(Anchor.Center, 0, -330).Width(380).As(out _closeClickRegistrator))
            .Size(TutorialCard.Width, TutorialCard.HeightWithButton)));

    public sealed record Context(SceneObject content);
}

/// <param name="lesson">Names both its picture and its texts.</param>
public sealed class TutorialCard(string lesson) : KelvoBehavior
{
    public const float Width = 1280;
    public const float HeightWithButton = 760;

    public static SceneObject CreateOriginal(string lesson)
    {
        var (density, window) = (Engine.current.density, Engine.current.screenSize);
        var growth = SheetGrowth.GetScale(window / density, new(Width, HeightWithButton));
        _ = Task.Run(() =>
        {
            new Lesson(lesson).Prepare(density);
            // once the sheet stands still in a tall window, it is drawn with more pixels
            new Lesson(lesson).Prepare(density * growth);
        });
        Original(() => new TutorialCard(lesson), out var card);
        return card.sceneObject;
    }

    protected override Node Build() => Row(
            Box().On(new Lesson(lesson)).Size(Lesson.Width, Lesson.Height),
            Column(Text($"LevelTutorial{lesson}", DialogTitle), Text($"LevelTutorial{lesson}Text", Message))
                .Padding(Space.Margin, Space.Padding).Spacing(Space.Cards).Align(Anchor.Left).Flex())
        .On(new Paper(), true).Padding(Space.Row).Width(Width);
}

/// <summary>All pictures, for the gallery.</summary>
[Original("Gallery/Lessons")]
internal sealed class LessonsSample : KelvoBehavior
{
    protected override Node Build() => Box(
            Grid(Lesson.Width, Lesson.Height, 3, [.. Lesson.names.Select(lesson => Box().On(new Lesson(lesson)))])
                .Spacing(Space.Row).At(Anchor.Center).Scale(.76f))
        .Fill().On(new Room());
}
