using System.Numerics;
using Client.Core;
using Common.Core.Ui.ControlHandlers;
using Orvex;

namespace Journeys;

/// <summary>Does whatever can be done, from the screen that the game shows now. The same seed plays the same way.</summary>
public sealed class RandomPlayer(Game game, int seed)
{
    private const int MovesOnOneScreen = 100;
    private const int MovesToGetHome = 400;
    private const int MovesInMatch = 12;
    private const int MovesInLevel = 70;

    private readonly Random _random = new(seed);
    private readonly Queue<string> _lastMoves = new();
    private int _movesInMatch;
    private int _movesInLevel;

    /// <summary>Buttons that it leaves alone, such as one that erases the account.</summary>
    public Func<SceneObject, bool> avoids { get; init; } = _ => false;

    /// <summary>Lines of the client's state that may differ from a fresh login's, by how they begin.</summary>
    public string[] ignores { get; init; } = [];

    private string screen => string.Join(", ", game.menus.Order());

    public void Play(int moves)
    {
        game.Wait(2);
        var home = game.menus.ToHashSet();
        try
        {
            Roam(moves, IsHome);
            for (var left = MovesToGetHome; !IsHome(); left--)
            {
                if (left == 0)
                    game.Fail($"There is no way back to {string.Join(", ", home)}");
                Make(_random.Next(2) == 0 ? PressBack : PressButton);
            }
            CompareWithFreshLogin();
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"Seed {seed}, last moves: {string.Join("; ", _lastMoves)}", exception);
        }

        bool IsHome() => game.isLoggedIn && home.SetEquals(game.menus);
    }

    /// <summary>Without the way back, for screens that are left for good.</summary>
    public void Roam(int moves) => Roam(moves, () => game.isLoggedIn);

    private void Roam(int moves, Func<bool> isHome)
    {
        for (var unchanged = 0; moves > 0; moves--)
        {
            var before = screen;
            Make(_random.Next(100) switch
            {
                < 2 => CutLine,
                < 4 => JumpClock,
                < 12 => PressBack,
                < 20 => Drag,
                < 55 when game.level is { isControlling: true } => Shoot,
                _ => PressButton
            });
            unchanged = screen == before && !isHome() ? unchanged + 1 : 0;
            if (unchanged > MovesOnOneScreen)
                game.Fail("This screen can't be left");
        }
    }

    private void Make(Func<string> move)
    {
        _lastMoves.Enqueue(game.Do(move));
        if (_lastMoves.Count > 20)
            _lastMoves.Dequeue();
        // mostly long enough for a menu to come, but now and then in the middle of it
        game.Wait(_random.Next(4) == 0 ? _random.NextDouble() * .3 : 1);
        game.Do(CutMatchShort);
        if (!game.isRunning)
            game.Start().Wait(5);
    }

    private string PressButton()
    {
        if (game.engine.keyboard.listener != null)
            game.Type($"Ace {_random.Next(100)}");
        var buttons = game.FindAll<Component>().Where(component => component is IButton or TextInput).Select(button => button.sceneObject).Distinct()
            .Where(button => !avoids(button) && game.engine.pointer.FindPlace(button) != null).ToList();
        if (buttons.Count == 0)
        {
            game.Click(AnyPlace());
            return "click anywhere";
        }
        var chosen = buttons[_random.Next(buttons.Count)];
        var name = chosen.GetComponentInChildren<Text>()?.text ?? chosen.name;
        game.Click(game.engine.pointer.FindPlace(chosen)!.Value);
        return $"click \"{name}\"";
    }

    private string PressBack()
    {
        game.PressBack();
        return "back";
    }

    private string Drag()
    {
        game.Drag(AnyPlace(), AnyPlace());
        return "drag";
    }

    private string Shoot()
    {
        game.Click(AnyPlace());
        if (game.Find<ControlForceWidget>()?.referenceParentTransform.worldRect is { } slot)
            game.Drag(new(slot.center.X, slot.max.Y), new(slot.center.X, slot.max.Y - slot.height * _random.NextSingle()));
        return "shoot";
    }

    private string CutLine()
    {
        var seconds = _random.GetItems([3, 12, 40], 1)[0];
        game.CutLine();
        game.Wait(seconds);
        game.MendLine();
        return $"cut the line for {seconds} s";
    }

    private string JumpClock()
    {
        var time = TimeSpan.FromHours(_random.GetItems([.2, 5, 25, 200], 1)[0]);
        game.journey.Jump(time);
        return $"jump by {time}";
    }

    private Vector2 AnyPlace() => game.engine.screenSize * new Vector2(_random.NextSingle(), _random.NextSingle());

    private void CutMatchShort()
    {
        _movesInMatch = Billiard8Pool.instance is { isActiveAndEnabled: true, matchResult: null } ? _movesInMatch + 1 : 0;
        if (_movesInMatch >= MovesInMatch && Billiard8Pool.instance is { state: Pool8States.Control } match)
            match.FinishMatchByCheat(_random.Next(2) == 0);
        _movesInLevel = game.level is { components.sessionResult: null } ? _movesInLevel + 1 : 0;
        if (_movesInLevel >= MovesInLevel && game.level is { isControlling: true } level)
            level.components.forfeit.Request();
    }

    private void CompareWithFreshLogin()
    {
        game.Wait(2);
        var played = Describe();
        game.Quit().Start().Until(() => game.isLoggedIn);
        var fresh = Describe();
        if (!played.SequenceEqual(fresh))
            game.Fail($"The client knew\n  {string.Join("\n  ", played.Except(fresh))}\nbut a fresh login says\n  {string.Join("\n  ", fresh.Except(played))}");

        List<string> Describe() => game.Do(() => ClientState.Describe(game.player).FindAll(line => !ignores.Any(line.StartsWith)));
    }
}
