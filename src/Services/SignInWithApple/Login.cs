using QuarnMobile.AsyncOperation;
using static QuarnMobile.SignInWithApple.Login.IController;

namespace QuarnMobile.SignInWithApple.Login;

public interface IAppleSignIn
{
    /// <summary>Calls exactly one of the three.</summary>
    void SignIn(Action<LoginResult> onSignedIn, Action onCancelled, Action<string> onError);
}

public interface IModel
{
    bool isSupported { get; }
}

public interface IController
{
    /// <summary>Only where it is supported.</summary>
    IAsyncOperation<LoginResult> Login();

    public sealed class LoginResult(string userId, string token)
    {
        public string userId { get; } = userId;
        public string token { get; } = token;
    }

    public abstract class BaseLoginException : Exception;

    public sealed class CancelLoginException : BaseLoginException;

    public sealed class ErrorLoginException(string message) : BaseLoginException
    {
        public readonly string message = message;
    }
}

public interface IDeinitializer
{
    void Deinitialize();
}

public sealed class Login(IAppleSignIn? signIn)
{
    private readonly Dummy _implementation = signIn == null ? new Dummy() : new Real(signIn);

    public IModel model => _implementation;
    public IController controller => _implementation;

    public void Deinitialize() => _implementation.Deinitialize();

    private class Dummy : IModel, IController, IDeinitializer
    {
        public virtual bool isSupported => false;

        public virtual IAsyncOperation<LoginResult> Login() => throw new NotSupportedException("SignInWithApple does`t support");

        public virtual void Deinitialize() { }
    }

    private sealed class Real(IAppleSignIn signIn) : Dummy
    {
        private AsyncOperation<LoginResult>? _operation;

        public override bool isSupported => true;

        public override IAsyncOperation<LoginResult> Login()
        {
            // A call during a pending login gets the same operation, so a second sign-in is not
            // opened; once that one is finished, the next call begins afresh.
            if (_operation is { isFinished: false })
                return _operation;
            // Stored before SignIn is called, because a callback that answers at once already
            // looks for the operation in this field. While Deinitialize has left the field null,
            // an answer is dropped.
            _operation = new AsyncOperation<LoginResult>();
            signIn.SignIn(
                result => _operation?.SetResult(result),
                () => _operation?.SetException(new CancelLoginException()),
                error => _operation?.SetException(new ErrorLoginException(error)));
            return _operation;
        }

        public override void Deinitialize() => _operation = null;
    }
}
