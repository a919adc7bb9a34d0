using Client.Services.LocalStorage;
using Common.DataTypes;
using Account = Client.LocalAccount.LocalAccount;

namespace Services.Tests.Client.LocalAccount;

public sealed class LocalAccountTests : IDisposable
{
    private readonly TemporaryStorage _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void TheFirstStartMakesAnIdThatStays()
    {
        _device.Open().Write(Schema.publicPlayerId, "");
        _device.Open().Write(Schema.eulaABTestGroup, new EulaABTestContext());

        var account = Start();

        Assert.Matches("^[0-9a-f]{32}$", account.publicPlayerId);
        Assert.Equal((false, Age.NotSpecified), (account.isRegistered, account.age));
        Assert.Equal(account.publicPlayerId, Start().publicPlayerId);
        Assert.False(_device.ReadPreferences().HasKey("eulaABTestGroup"));
    }

    [Fact]
    public void AnotherAccountIsAskedForItsConsentAnew()
    {
        Start().SetFirstShowGdprCmpCompleted();
        Assert.True(Start().firstShowGdprCmpCompleted);

        Start().ChangeAccount("token", "BOB", Age.Child);

        var account = Start();
        Assert.Equal(("token", "BOB", Age.Child, false), (account.loginToken, account.publicPlayerId, account.age, account.firstShowGdprCmpCompleted));
    }

    [Fact]
    public void ClearingForgetsTheAccountAndKeepsTheDevicesOwn()
    {
        var storage = _device.Open();
        storage.Write(Schema.lastException, new LastExceptionStorageContext());
        storage.Write(Schema.scheduledNotifications, []);
        storage.Write(Schema.attSeen, true);
        var account = new Account(storage);
        account.ChangeAccount("token", "BOB", Age.Adult);

        account.Clear();

        string[] keys = ["loginToken", "publicPlayerId", "age", "lastException", "scheduledNotifications", "attSeen"];
        Assert.Equal(["attSeen"], keys.Where(_device.ReadPreferences().HasKey));
        Assert.Null(account.publicPlayerId);
        account.Refresh();
        Assert.NotNull(account.publicPlayerId);
    }

    [Fact]
    public void WhatAnotherWindowHasRegisteredIsNeitherChangedNorClearedHere()
    {
        Start().SetLoginToken("old");
        var (here, there) = (Start(), Start());
        there.ChangeAccount("new", "BOB", Age.Child);

        here.SetAge(Age.Adult);
        here.Clear();
        Assert.Equal(("new", Age.Child), (Start().loginToken, Start().age));
        there.Clear();
        Assert.False(Start().isRegistered);
    }

    private Account Start() => new(_device.Open());
}
