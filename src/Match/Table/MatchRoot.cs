using Common.Core.Presentation;
using Common.Core.Processes.UserInputs.Api;
using Orvex;

namespace Client.Core;

/// <summary>The scene of a match that is played from outside: an empty stage.</summary>
public abstract class MatchRoot : KelvoBehavior, IApplicationPauseInputListener
{
    private MatchStage _stage;

    public event Action<bool>? onApplicationPause;

    public MatchStage stage => _stage;

    /// <summary>The first one in the loaded scenes.</summary>
    protected static T? Find<T>() where T : MatchRoot =>
        Engine.current.scenes.loaded.SelectMany(scene => scene.roots).Select(root => root.GetComponent<T>()).FirstOrDefault(root => root != null);

    protected override Node Build() => Nodes.New(out _stage);

    protected override void OnApplicationPause(bool paused) => onApplicationPause?.Invoke(paused);
}
