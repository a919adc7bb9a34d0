/*
 * Tests that a request changes accounts as a whole or not at all, and that stored documents
 * survive restarts, older layouts and damage. Bank, a feature of the tests' own, is added to the
 * server: it answers the calls of IBank, and its CatchUp acts on a due date in its state. The
 * tests make a change, read the pushes as text or by name, and log in again, often after Restart,
 * to see what was stored. Expected errors are counted and cleared, since disposing the server
 * fails on any that remain.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace LocalServer.Tests;

public sealed class TransactionTests : IDisposable
{
    private readonly TestServer _test = new(allowsCheats: true, typeof(Bank));

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ARequestChangesTwoAccountsOrNeither()
    {
        var (giver, taker) = (_test.Join(), _test.Join());

        // One more than the 2000 chips a new account has. Give credits the taker before it charges
        // the giver, so the refusal has to undo a change already made.
        Assert.Throws<Wire.RequestRefusedException>(() => giver.Ask<IBank.ISender, long>(bank => bank.Give(taker.publicId, 2001)));
        var left = giver.Ask<IBank.ISender, long>(bank => bank.Give(taker.publicId, 500));

        Assert.Equal(1500, left);
        // Only the second call shows up here, so the refused one has pushed nothing to either
        // player.
        Assert.Equal(["SoftCurrency.Change(-500)"], giver.TakePushes());
        Assert.Equal(["SoftCurrency.Change(500)"], taker.TakePushes());
        // Whatever was only in memory is gone after this, so the amounts below come from the
        // database.
        _test.Restart();
        Assert.Equal((1500, 2500), (giver.LogIn().softCurrency.amount, taker.LogIn().softCurrency.amount));
    }

    [Fact]
    public void WhatCannotBeStoredIsNeitherKeptNorPushed()
    {
        var (giver, taker) = (_test.Join(), _test.Join());
        // Makes the update of the giver's row fail, as the giver joined first and is player1. The
        // taker's row could be written, yet must not change either.
        _test.server.database.Execute($"CREATE TRIGGER full BEFORE UPDATE ON accounts WHEN new.public_id = 'player1' BEGIN SELECT RAISE(FAIL, 'full'); END");

        Assert.Throws<UnexpectedException>(() => giver.Ask<IBank.ISender, long>(bank => bank.Give(taker.publicId, 500)));

        Assert.Single(_test.errors);
        _test.errors.Clear();
        Assert.Empty(taker.TakePushes());
        // Read on the server, which shows that the change is gone from memory too.
        Assert.Equal(2000, taker.OnServer(account => account.Get<Chips>().amount));
    }

    [Fact]
    public void ALateAnswerHoldsNobodyUpAndEndsWithItsSession()
    {
        var player = _test.Join();
        // Sent without waiting for the answer, which takes three seconds. The preference set next
        // is answered meanwhile, and its push comes first.
        var loan = player.connection.GetSender<IBank.ISender>().Borrow(7);
        player.Ask<Wire.ClientPrefs.IServer.ISender>(prefs => prefs.SetLeftHanded(true));
        Assert.False(loan.isFinished);
        Assert.Equal(2007, _test.Await(loan));
        Assert.Equal(["ClientPrefs.SetLeftHanded(True)", "SoftCurrency.Change(7)"], player.TakePushes());

        player.connection.GetSender<IBank.ISender>().Borrow(100);
        // The new login ends the session that asked for the loan. Five seconds are more than the
        // loan's three, and the 100 chips still must not appear.
        player.LogIn();
        _test.Wait(5);
        Assert.Equal(2007, player.LogIn().softCurrency.amount);
    }

    [Fact]
    public void WhatFallsDueComesAfterTheTimeAndAlsoInAnAbsence()
    {
        var player = _test.Join();
        player.OnServer(account => account.Get<Bank>().state.paydayUtc = _test.server.calendar.now.AddSeconds(3));
        _test.Wait(5);
        // Reads pushes directly, because TakePushes would leave out the Timer push whose place
        // before the gem is checked here.
        Assert.Equal(["Timer.RefineTime", "HardCurrency.Change"], player.pushes.Select(push => push.name));

        player.OnServer(account => account.Get<Bank>().state.paydayUtc = _test.server.calendar.now.AddDays(1));
        _test.Restart();
        _test.Jump(TimeSpan.FromDays(2));
        // The 30 gems of a new account, one from the first payday and one from the payday that
        // passed while the server was restarted and the date moved: 30 + 1 + 1 = 32.
        Assert.Equal(32, player.LogIn().hardCurrency.amount);
        // The gem is already in the snapshot, so no push follows it.
        Assert.Empty(player.pushes);
    }

    [Fact]
    public void APushCarriesItsRecordAsItWas()
    {
        var player = _test.Join();
        player.OnServer(account =>
        {
            account.Get<AccountProgress>().AddExperience(10);
            // Changes the same state before the transaction ends. The push has to keep the 10 of
            // its own moment instead of showing the 20.
            account.Get<AccountProgress>().state.experience = 20;
        });
        Assert.Equal(10, Assert.IsType<Wire.AccountProgress.ProgressContext>(Assert.Single(player.pushes).args[0]).experience);
    }

    [Fact]
    public void AnOldDocumentGainsWhatItLacksAndKeepsWhatIsUnknown()
    {
        var player = _test.Join();
        // Has chips but no gems, so the gems must come out at the starting 30, and a section that
        // no feature knows, which must still be there after the login.
        const string Old = """{"Chips":{"amount":5,"dropped":1},"Unknown":{"kept":true}}""";
        // Written past the running server, so the restart is needed for the document to be read
        // from the database.
        _test.server.database.Execute($"UPDATE accounts SET document = {Old}");
        _test.Restart();

        var snapshot = player.LogIn();

        Assert.Equal((5, 30), (snapshot.softCurrency.amount, snapshot.hardCurrency.amount));
        Assert.Contains("""{"kept":true}""", _test.server.database.Query<string>($"SELECT document FROM accounts")[0]);
    }

    /// <summary>The file is as the first version wrote it, for a player who had everything.</summary>
    [Fact]
    public void AnAccountOfTheFirstVersionLoadsWithEverythingInPlace()
    {
        var player = _test.Join();
        _test.server.database.Execute($"UPDATE accounts SET document = {File.ReadAllText("OldAccount.json")}");
        _test.Restart();
        // Sets the calendar to a fixed moment, so that amounts which depend on the date don't vary
        // with the day of the run.
        _test.clock.Jump(new DateTime(2027, 1, 30, 12, 0, 0) - _test.server.calendar.now);

        var snapshot = player.LogIn();

        Assert.Equal((1_031_052, 9968), (snapshot.softCurrency.amount, snapshot.hardCurrency.amount));
        Assert.Equal([40, 80, 120, 200, 300, 400], snapshot.clubs.clubPoints);
        Assert.Equal((16, 6), (snapshot.cuesCollection.ownedCueKeys.Count, snapshot.assistantsCollection.ownedAssistantKeys.Count));
        // a section that can't be read is logged as an error, which fails the test
        Assert.Empty(_test.errors);
    }

    [Fact]
    public void WhatCannotBeReadIsKeptAsideAndLocksNobodyOut()
    {
        var (player, damaged) = (_test.Join(), _test.Join());
        const string Unreadable = """{"amount":"much"}""";
        // Here one section is unreadable and the rest is sound, while the next statement leaves
        // player2 with text that isn't JSON at all.
        _test.server.database.Execute($"UPDATE accounts SET document = json_set(document, '$.Chips', json({Unreadable}), '$.Gems.amount', 5) WHERE public_id = 'player1'");
        _test.server.database.Execute($"UPDATE accounts SET document = '{{' WHERE public_id = 'player2'");
        _test.Restart();

        var snapshot = player.LogIn();

        // The chips start over at 2000, and the gems from the same document are kept.
        Assert.Equal((2000, 5), (snapshot.softCurrency.amount, snapshot.hardCurrency.amount));
        // The unreadable section is kept word for word under its name with a question mark added.
        Assert.Contains($"\"Chips?\":{Unreadable}", _test.server.database.Query<string>($"SELECT document FROM accounts WHERE public_id = 'player1'")[0]);
        Assert.Equal("player1 connected", _test.Command("players"));
        Assert.Throws<UnexpectedException>(() => damaged.LogIn());
        // The failed login must not overwrite the text it couldn't read.
        Assert.Equal("{", _test.server.database.Query<string>($"SELECT document FROM accounts WHERE public_id = 'player2'")[0]);
        Assert.Equal(3, _test.errors.Count);
        _test.errors.Clear();
    }

    [Fact]
    public void CheatsAreServedOnlyWhereAllowedAndRefuseWithTheirOwnException()
    {
        var player = _test.Join();
        player.Ask<Wire.Cheats.IServer.ISender>(cheats => cheats.SetSoftCurrencyAmount(50));
        // The cheat is pushed as a difference: from 2000 to 50 is -1950.
        Assert.Equal(["SoftCurrency.Change(-1950)"], player.TakePushes());
        Assert.Throws<Wire.Cheats.CommandExecutionFailedException>(() => player.Ask<Wire.Cheats.IServer.ISender>(cheats => cheats.SetSoftCurrencyAmount(-1)));

        // A server with a folder of its own, where cheats are off by default. Its errors are
        // checked when it is disposed at the end of the test.
        using var honest = new TestServer();
        Assert.Throws<Wire.Cheats.CommandExecutionFailedException>(() => honest.Join().Ask<Wire.Cheats.IServer.ISender>(cheats => cheats.SetSoftCurrencyAmount(50)));
    }

    /// <summary>
    /// The client calls ISender and gets an operation to wait for. Bank serves the protocol without
    /// implementing IReceiver: Give returns its value at once, while Borrow takes the RpcResult and
    /// sets it later.
    /// </summary>
    public interface IBank : IRpcProtocol<IBank.ISender, IBank.IReceiver>
    {
        interface ISender : IRpcSender
        {
            IAsyncOperation<long> Give(string publicId, long chips);
            IAsyncOperation<long> Borrow(long chips);
        }

        interface IReceiver : IRpcReceiver
        {
            IEnumerator Give(RpcResult<long> result, string publicId, long chips);
            IEnumerator Borrow(RpcResult<long> result, long chips);
        }
    }

    public sealed class Bank : Feature<Bank.State>, IServes<IBank>
    {
        public long Give(string publicId, long chips)
        {
            server.accounts.Find(publicId)!.Get<Chips>().Change(chips);
            Get<Chips>().Change(-chips);
            return Get<Chips>().amount;
        }

        public IEnumerator Borrow(RpcResult<long> result, long chips)
        {
            // What follows runs three seconds later, and until then the server goes on with other
            // requests.
            yield return server.timer.Delay(TimeSpan.FromSeconds(3));
            Get<Chips>().Change(chips);
            result.Set(Get<Chips>().amount);
        }

        public override void CatchUp()
        {
            // Negated so that a payday of null, for which the comparison is false, returns here as
            // well.
            if (!(state.paydayUtc <= now))
                return;
            // Cleared along with the payment, so that one payday pays once however often this is
            // called.
            state.paydayUtc = null;
            Get<Gems>().Change(1);
        }

        public sealed class State
        {
            public DateTime? paydayUtc;
        }
    }
}
