/*
 * Checks how inbox messages and the patch note behave over time and across logins. Each test has
 * its own server with one joined player, sends client requests through Ask, changes the account
 * through OnServer, and reads the effects from the recorded pushes or from the snapshot of a new
 * login. TakePushes empties the record, so a later check sees just the newer pushes.
 */
using Common.GameplayProtocols.Player.Goods;
using Messages = Common.GameplayProtocols.Player.InfoMessages.IServer.ISender;
using Notes = Common.GameplayProtocols.Player.PatchNotes.IServer.ISender;

namespace LocalServer.Tests.Features;

public sealed class MailTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public MailTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void TheWelcomeStaysReadUntilItExpiresAndItsIdIsNeverUsedAgain()
    {
        var id = Assert.Single(_player.snapshot.infoMessages.messages).Key;
        _player.Ask<Messages>(messages => messages.Watch(id));
        Assert.Equal([$"InfoMessages.SetWatched({id})"], _player.TakePushes());
        // The message lives 14 days: after 13 it is still there and marked as read, and one day
        // more removes it and pushes that without a login.
        _test.Jump(TimeSpan.FromDays(13));
        Assert.True(_player.LogIn().infoMessages.messages[id].isWatched);

        _test.Jump(TimeSpan.FromDays(1));
        Assert.Contains($"InfoMessages.Remove({id})", _player.TakePushes());
        // Watching a removed message does not throw; it just pushes nothing.
        _player.Ask<Messages>(messages => messages.Watch(id));
        Assert.Empty(_player.TakePushes());

        _player.OnServer(account => account.Get<InfoMessages>().Send(new Wire.InfoMessages.ServerContext.Message.PlainText { text = "Hello" }, TimeSpan.FromDays(1)));
        Assert.NotEqual(id, Assert.Single(_player.LogIn().infoMessages.messages).Key);
    }

    [Fact]
    public void AGiftKeepsTheBoxThatItShowedWhenAClubOpens()
    {
        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        var gift = Assert.Single(_player.LogIn().goodAccruals.goodAccruals).Value;
        Assert.Equal(0, gift.goods.OfType<LootBoxClientGood>().Single().clubIndex);
    }

    [Fact]
    public void APatchNoteGivesItsGiftOnce()
    {
        Assert.True(_player.snapshot.patchNotes is { watched: false, consumed: false, goods.Length: 1 });

        _player.Ask<Notes>(notes => notes.SetWatched());
        Assert.Single(_player.Ask<Notes, IAppliedGood[]>(notes => notes.Consume()));

        Assert.Equal(["PatchNotes.SetWatched()", "SoftCurrency.Change(250)", "PatchNotes.SetConsumed()"], _player.TakePushes());
        Assert.Throws<Wire.RequestRefusedException>(() => _player.Ask<Notes>(notes => notes.Consume()));
        Assert.Empty(_player.TakePushes());
        // 2250 is the starting 2000 plus one gift of 250, so the refused second Consume paid
        // nothing.
        Assert.True(_player.LogIn() is { softCurrency.amount: 2250, patchNotes: { watched: true, consumed: true } });
    }

    [Fact]
    public void ANewVersionsNoteWaitsForTheNextLogin()
    {
        _player.Ask<Notes>(notes => notes.Consume());
        // Lowering the version kept in the account makes it older than the current note. Requests
        // are then refused until a login, which resets both flags.
        _player.OnServer(account => account.Get<PatchNotes>().state.version--);

        Assert.Throws<Wire.RequestRefusedException>(() => _player.Ask<Notes>(notes => notes.SetWatched()));
        Assert.True(_player.LogIn().patchNotes is { watched: false, consumed: false });
    }
}
