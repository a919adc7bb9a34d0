/*
 * Counts levels won in a row and turns the streak into bonus shots. Count raises or resets the
 * streak, Set stores it and tells the client of a change, and bonusHits looks the result up in the
 * config. Below the unlock level the streak is kept silently; On sends the whole state when that
 * level is reached.
 */
using Common.GameplayProtocols.Player.Pve.WinStreakBonus;

namespace LocalServer.Features;

/// <summary>Levels won in a row give the next one more shots.</summary>
public sealed class PveWinStreak(PveWinStreak.Config config) : Feature<PveWinStreak.State>, IHears<LevelReached>
{
    public int bonusHits => isOpen ? config.bonusHits[state.streak] : 0;

    private bool isOpen => Get<Episodes>().furthestLevelNumber >= config.unlockLevel;
    /// <summary>
    /// The last index of bonusHits, so 3 with the four entries that Check demands. Keeping the
    /// streak within it makes the lookup in bonusHits valid.
    /// </summary>
    private int longest => config.bonusHits.Length - 1;
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveWinStreakBonus = new() { state = Describe() };

    public void On(LevelReached reached)
    {
        if (reached.number == config.unlockLevel)
            client.ChangeState(Describe());
    }

    [Cheat]
    public void PveSetWinStreakBonus(int streak)
    {
        Require(isOpen, $"The streak opens at level {config.unlockLevel}");
        Require(streak >= 0 && streak <= longest, $"A streak is 0 to {longest} wins long");
        Set(streak);
    }

    /// <summary>Wins count from the first level on, so that the bonus opens with those that the player remembers.</summary>
    internal void Count(bool won) => Set(won ? Math.Min(state.streak + 1, longest) : 0);

    private void Set(int streak)
    {
        // A win at the longest streak changes nothing: 3 + 1 is capped to 3, and no push goes out.
        if (streak == state.streak)
            return;
        state.streak = streak;
        if (isOpen)
            client.ChangeStreak(streak);
    }

    private ServerContext.IState Describe() =>
        isOpen ? new ServerContext.ActiveState { winStreak = state.streak, bonusHits = config.bonusHits } : new ServerContext.LockedState();

    public sealed class State
    {
        public int streak;
    }

    /// <param name="bonusHits">By the length of the streak.</param>
    [ContentFile("Server/Pve/WinStreak")]
    public sealed record Config(int unlockLevel, int[] bonusHits) : IChecked
    {
        public void Check(Content content) => Content.Require(bonusHits.Length == 4, "the lobby shows streaks of 0 to 3 wins");
    }
}
