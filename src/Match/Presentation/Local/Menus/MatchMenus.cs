using Common.Core;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Menus;

/// <summary>Brings the canvas of a match's menus and runs their manager for as long as the match's scene is there.</summary>
public sealed class MatchMenus : KelvoBehavior
{
    private MenuManager _menuManager = null!;
    private MainCanvas _mainCanvas;

    protected override Node Build() => Box(New(out _mainCanvas));

    protected override void OnCreated()
    {
        _menuManager = new MenuManager(engine.log);
        _menuManager.ChangeMainCanvas(_mainCanvas);
        CoreMenuMangerStaticContainer.Put(_menuManager);
    }

    protected override void OnUpdate() => _menuManager.Update();

    protected override void OnDestroyed() => CoreMenuMangerStaticContainer.Pop();
}
