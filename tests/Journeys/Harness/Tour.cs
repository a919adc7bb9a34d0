using System.Numerics;
using Client.Ui.Cheats;
using Client.Ui.PlayerProfile;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Journeys;

/// <summary>Finds the screens by itself: it presses all that can be pressed in the lobby, and all on the screens that come then.</summary>
internal sealed class Tour(Game game)
{
    private const int MaxClicks = 2;
    private const int PatienceToGetHome = 40;

    private readonly string _home = string.Join(", ", game.menus);

    /// <summary>Where to click, from the lobby on, by the screen that comes then.</summary>
    public Dictionary<string, Vector2[]> routes { get; } = [];

    /// <summary>The menus and what else fills a good part of the screen, which tells the tabs of a menu apart.</summary>
    public string screen => game.Do(() => string.Join(", ", game.FindAll<KelvoBehavior>().Where(IsLarge).Select(part => part.GetType().Name).Distinct().Order()));

    private string menus => string.Join(", ", game.menus);

    public void Explore() => Explore([]);

    public void Follow(Vector2[] route)
    {
        foreach (var place in route)
        {
            game.Click(place);
            game.Wait(1);
        }
    }

    public void GoHome()
    {
        for (var left = PatienceToGetHome; menus != _home; left--)
        {
            if (left == 0)
                game.Fail("There is no way home");
            game.PressBack();
            game.Wait(.5);
        }
    }

    private void Explore(Vector2[] route)
    {
        var here = screen;
        foreach (var place in FindButtons())
        {
            if (screen != here)
            {
                GoHome();
                Follow(route);
            }
            Follow([place]);
            if (menus == _home || !routes.TryAdd(screen, [.. route, place]))
                continue;
            if (route.Length + 1 < MaxClicks && game.Do(() => Client.Core.Billiard.instance == null))
                Explore([.. route, place]);
        }
        GoHome();
    }

    private List<Vector2> FindButtons() => game.Do(() => game.FindAll<IButton>().Cast<Component>().Select(button => button.sceneObject).Distinct()
        .Where(button => button.GetComponentInParent<BaseMenu>() is not (CheatsOverlayMenu or PlayerProfileAnonymizationVerifyMenu))
        .Select(game.engine.pointer.FindPlace).OfType<Vector2>().ToList());

    private bool IsLarge(KelvoBehavior part) => part is BaseMenu || (part.GetType().Name.EndsWith("Widget") && part.rect is { } rect
        && rect.worldRect.size.X * rect.worldRect.size.Y > .4f * game.engine.screenSize.X * game.engine.screenSize.Y);
}
