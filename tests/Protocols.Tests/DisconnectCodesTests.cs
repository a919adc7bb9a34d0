/*
 * Checks how a disconnect becomes an exception and how sets of disconnect codes are declared. The
 * converter looks a code up in the map, falls back to the given factory for an unknown one, and
 * passes on an exception that came with the disconnect.
 */
using Common.Network.DisconnectCodeRpcConnectionDecorator;
using QuarnMobile.Network.Application;
using Codes = Common.Players.IConnection.DisconnectCodes;

namespace Protocols.Tests;

public class DisconnectCodesTests
{
    [Fact]
    public void EachEndHasAnExceptionOfItsOwn()
    {
        var converter = new DisconnectDataToExceptionConverter<Codes.BaseDisconnectException>(
            Codes.Map,
            code => new Codes.MissingDisconnectException(code));
        var redirected = new DisconnectWithCode(9, []);
        Assert.IsType<Codes.AccountWasRedirectedDisconnectException>(converter.Convert(redirected));
        // Each conversion makes a new exception, so two disconnects never share one object.
        Assert.NotSame(converter.Convert(redirected), converter.Convert(redirected));
        // Code 11 has no entry in the map, so the factory makes the exception and the code is kept
        // in its Data as a byte.
        Assert.Equal((byte)11, Assert.IsType<Codes.MissingDisconnectException>(converter.Convert(new DisconnectWithCode(11, []))).Data["DisconnectCode"]);
        var failure = new Exception();
        Assert.Same(failure, converter.Convert(new DisconnectWithException(failure)));
        Assert.Throws<ArgumentOutOfRangeException>(() => { converter.Convert(null); });
    }

    [Fact]
    public void ACodeIsDeclaredOnce()
    {
        // Reading the field runs the static initializer, where Second repeats the 3 of First. The
        // runtime wraps what is thrown there, so the real exception is the inner one.
        var exception = Assert.Throws<TypeInitializationException>(() => { _ = Twice.First; }).InnerException;
        Assert.Equal((byte)3, Assert.IsType<DuplicatedDisconnectCodeException>(exception).Data["Value"]);
        Assert.False(Codes.LogInFromAnotherDevice.Equals(Common.Matches.IConnection.DisconnectCodes.FailedMatchFinish));
    }

    private sealed class Twice : BaseDisconnectCodes<Twice>
    {
        public static readonly Code First = 3;
        public static readonly Code Second = 3;
    }
}
