using System.Numerics;
using Client.Scenarios.Pvp;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Journeys;

/// <summary>Does whatever can be done, from the screen that the game shows now. The same seed plays the same way.</summary>
public sealed partial class RandomPlayer(Game game, int seed)
{
    private const int MovesOnOneScreen = 100;
    private const int MovesToGetHome = 400;
    private const int MovesBetweenKills = 50;

    private static readonly TimeSpan _stretch = TimeSpan.FromMinutes(6);

    private readonly Random _random = new(seed);
    private readonly Newcomer _newcomer = new(game);
    private readonly Queue<string> _lastMoves = new();
    private readonly Dictionary<string, int> _presses = [];
    private bool _isRough;
    private bool _isCalm;

    /// <summary>Buttons that it leaves alone, such as one that erases the account.</summary>
    public Func<SceneObject, bool> avoids { get; init; } = _ => false;

    /// <summary>How many moves it has made with each menu shown.</summary>
    public Dictionary<string, int> visits { get; } = [];

    private string screen => string.Join(", ", game.menus.Order());
    private bool isInLobby => game.isConnected && _newcomer.isInLobby;
    private bool isLedOn => _isRough && game.isConnected && game.Do(() => !game.context.tutorialsDataModel.IsOnboardingFinished());

    /// <summary>And back to the screen where it began.</summary>
    public void Play(int moves)
    {
        game.Wait(2);
        var home = game.menus.ToHashSet();
        Play(() => moves-- > 0, () => game.isLoggedIn && home.SetEquals(game.menus));
    }

    /// <summary>
    /// From any screen, in stretches that each end in the lobby. It also kills the game and the server, and lets the onboarding lead it on.
    /// Every second stretch is calm: only a session that lasts gets deep into a feature, and can drift away from the server.
    /// </summary>
    public void PlayRoughly(TimeSpan time)
    {
        var clock = game.journey.clock;
        var start = clock.GetTimestamp();
        for (_isRough = true; clock.GetElapsedTime(start) < time; _isCalm = !_isCalm)
        {
            var end = new[] { time, clock.GetElapsedTime(start) + _stretch }.Min();
            Play(() => clock.GetElapsedTime(start) < end, () => isInLobby);
        }
    }

    public void GoToLobby(Func<bool> until) => GoHome(() => isInLobby && until());

    /// <summary>Without the way back, for screens that are left for good.</summary>
    public void Roam(int moves) => Roam(() => moves-- > 0, () => game.isLoggedIn);

    private void Play(Func<bool> goesOn, Func<bool> isHome)
    {
        try
        {
            Roam(goesOn, isHome);
            GoHome(isHome);
            CompareWithFreshLogin();
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"Seed {seed}, last moves: {string.Join("; ", _lastMoves)}", exception);
        }
    }

    private void GoHome(Func<bool> isHome)
    {
        for (var left = MovesToGetHome; !isHome(); left--)
        {
            if (left == 0)
                game.Fail("There is no way home");
            Make(ChooseWayOut());
        }
    }

    private Func<string> ChooseWayOut() => isLedOn ? FollowOnboarding : _random.Next(2) == 0 ? PressBack : isAtBullsEye ? PullSlider : PressButton;

    private void Roam(Func<bool> goesOn, Func<bool> isHome)
    {
        for (var unchanged = 0; goesOn();)
        {
            var before = screen;
            foreach (var menu in before.Split(", "))
                visits[menu] = visits.GetValueOrDefault(menu) + 1;
            if (_isRough && !_isCalm && _random.Next(MovesBetweenKills) == 0)
                Kill();
            Make(_random.Next(100) switch
            {
                _ when _isRough && unchanged > MovesOnOneScreen / 2 => ChooseWayOut(),
                < 2 when !_isCalm => CutLine,
                < 4 when !_isCalm || _random.Next(8) == 0 => JumpClock,
                _ when _isRough && IsHeadingForTable() => HeadForTable,
                < 12 => PressBack,
                < 20 => Drag,
                < 55 when game.level is { isControlling: true } => Shoot,
                < 50 when isAtBullsEye || isAtMatch => PullSlider,
                < 70 when isLedOn => FollowOnboarding,
                _ => PressButton
            });
            unchanged = screen == before && !isHome() ? unchanged + 1 : 0;
            if (unchanged > MovesOnOneScreen)
                game.Fail("This screen can't be left");
        }
    }

    private void Make(Func<string> move)
    {
        Note(game.Do(move));
        // mostly long enough for a menu to come, but now and then in the middle of it
        game.Wait(_random.Next(4) == 0 ? _random.NextDouble() * .3 : 1);
        game.Do(CutMatchShort);
        if (!game.isRunning)
            game.Start().Wait(5);
    }

    private void Note(string move)
    {
        _lastMoves.Enqueue(move);
        if (_lastMoves.Count > 20)
            _lastMoves.Dequeue();
    }

    /// <summary>A few frames after a click, when its request may be under way.</summary>
    private void Kill()
    {
        Note(game.Do(PressButton));
        game.Wait(_random.NextDouble() * .2);
        if (_random.Next(2) == 0)
        {
            Note("kill the game");
            game.Kill().Start();
            return;
        }
        Note("kill the server");
        game.journey.KillServer();
        game.Wait(_random.Next(20));
        game.journey.StartServer();
    }

    private string FollowOnboarding()
    {
        _newcomer.Move();
        return "follow the onboarding";
    }

    private string PressButton()
    {
        if (game.engine.keyboard.listener != null)
            game.Type($"Ace {_random.Next(100)}");
        var buttons = game.FindAll<IButton>().Cast<Component>().Concat(game.FindAll<TextInput>()).Select(button => button.sceneObject).Distinct()
            .Where(IsInReach).ToList();
        if (buttons.Count == 0)
        {
            game.Click(AnyPlace());
            return "click anywhere";
        }
        return Press(_isRough ? ChooseCuriously(buttons) : buttons[_random.Next(buttons.Count)]);
    }

    private bool IsInReach(SceneObject button) => !avoids(button) && game.engine.pointer.FindPlace(button) != null;

    private string Press(SceneObject button)
    {
        var name = button.GetComponentInChildren<Text>()?.text ?? button.name;
        game.Click(game.engine.pointer.FindPlace(button)!.Value);
        return $"click \"{name}\"";
    }

    /// <summary>The more often a button was pressed, the less likely it is.</summary>
    private SceneObject ChooseCuriously(List<SceneObject> buttons)
    {
        var (chosen, path) = buttons.Select(button => (button, path: GetPath(button)))
            .MinBy(choice => -Math.Log(_random.NextDouble()) * (1 + _presses.GetValueOrDefault(choice.path)));
        _presses[path] = _presses.GetValueOrDefault(path) + 1;
        return chosen;

        static string GetPath(SceneObject thing) =>
            thing.parent == null || thing.GetComponent<BaseMenu>() != null ? thing.name : $"{GetPath(thing.parent)}/{thing.transform.siblingIndex}";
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

    /// <summary>The corner, if what it avoids covers the window.</summary>
    private Vector2 AnyPlace() => Enumerable.Range(0, 50)
        .Select(_ => game.engine.screenSize * new Vector2(_random.NextSingle(), _random.NextSingle()))
        .FirstOrDefault(place => game.engine.pointer.HitTest(place) is not { } hit || !avoids(hit));

    /// <summary>Fails if the server has changed something without telling the client.</summary>
    public void CompareWithFreshLogin()
    {
        var (clock, date) = (game.journey.clock, game.journey.clock.GetUtcNow());
        var start = clock.GetTimestamp();
        HoldDateUntil(() => clock.GetElapsedTime(start).TotalSeconds >= 2);
        var finished = game.Do(() => ClientState.FindFinishedEvents(game.player));
        var played = game.Do(() => ClientState.Describe(game.player, finished));
        game.Quit().Start();
        HoldDateUntil(() => game.isLoggedIn);
        if (game.player.matchmakingModel.needFinished || PreviousSessionEventMatchScenario.FindUnfinished(game.context) != null)
            game.Fail("The server still holds a match that the client had done with");
        var fresh = game.Do(() => ClientState.Describe(game.player, finished));
        if (!played.SequenceEqual(fresh))
            game.Fail($"The client knew\n  {string.Join("\n  ", played.Except(fresh))}\nbut a fresh login says\n  {string.Join("\n  ", fresh.Except(played))}");

        // or a timer could run out between the two looks
        void HoldDateUntil(Func<bool> isOver) => game.Until(() =>
        {
            clock.Jump(date - clock.GetUtcNow());
            return isOver();
        }, what: "the fresh login");
    }
}
