namespace Client.Player.Tutorial;

public interface IModel
{
    bool isFinished { get; }
}

public interface IEvents
{
    event Action? onTutorialFinished;
}

/// <summary>Only the server finishes a tutorial, and none begins again.</summary>
public abstract class Flag<TClient>(PlayerContext context, bool isFinished) : ServerRpcHandler<TClient>(context), IModel, IEvents
{
    public event Action? onTutorialFinished;

    public bool isFinished { get; private set; } = isFinished;

    public virtual void SetTutorialFinished()
    {
        isFinished = true;
        onTutorialFinished?.Invoke();
    }
}

/// <summary>For a tutorial whose end must not be counted twice.</summary>
public abstract class GuardedFlag<TClient>(PlayerContext context, bool isFinished) : Flag<TClient>(context, isFinished)
{
    public override void SetTutorialFinished()
    {
        if (isFinished)
            throw new Exception("Tutorial already finished");
        base.SetTutorialFinished();
    }
}
