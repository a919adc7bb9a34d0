using Art.Rewards;
using Art.Theme;
using Client.Ui.Equipment;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.RewardsScreen.CuesCollectionProgression;

/// <summary>Three pages on how the cue collection works.</summary>
[Original("Prefabs/Menus/CuesCollectionInfoMenu")]
public sealed class InfoMenu : BaseMenu, IMenu
{
    private const int Pages = 3;

    private readonly SceneObject[] _screens = new SceneObject[Pages];
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundClickRegistrator;
    private PageTurner _pageTurner;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator backgroundClickRegistrator => _backgroundClickRegistrator;
    public IClickRegistrator switchScreenClickRegistrator => _pageTurner.clickRegistrator;

    public void Prepare() => Show(0);

    public void SwitchScreen() => Show(_pageTurner.nextPage);

    public override void ShowExample()
    {
        Prepare();
        base.ShowExample();
    }

    protected override Node Build() => Dialog(960, out _closeClickRegistrator, out _backgroundClickRegistrator,
        Page(0, Palette.azure, Icon("cue oak", 180), Sign("plus", 64), Icon("cards rare", 180), Arrow(), Icon("cue plum", 240)),
        Page(1, Palette.fern, Icon("coins 3", 180), Icon("lootbox gold", 220), Icon("gems 3", 180)),
        Page(2, Palette.violet,
            Stack(Icon("cue", 130), Image(new RankFrame(3).ToSprite(210, 210))), Arrow(),
            Grid(104, 104, 2, [.. CueParameter.all.Select(static parameter => Icon(parameter.icon, 104))]).Spacing(Space.Row)),
        New(static () => new PageTurner(Pages), out _pageTurner).Flex());

    private static Node Arrow() => Sign("next", 64);

    private Node Page(int index, SKColor color, params Node[] picture) => Column(
        Row(picture).On(new PictureField(color, index == Pages - 1, Corner.Row)).Spacing(Space.Cards).Height(320),
        Text($"CuesCollectionInfoTitle{index + 1}", Title),
        Text($"CuesCollectionInfoText{index + 1}", Message).Height(80)).Stretch().Spacing(Space.Row).Flex().As(out _screens[index]);

    private void Show(int index)
    {
        _pageTurner.Show(index);
        for (var i = 0; i < Pages; i++)
            _screens[i].SetActive(i == index);
    }
}
