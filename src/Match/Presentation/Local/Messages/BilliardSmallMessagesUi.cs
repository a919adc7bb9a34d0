using Orvex;

namespace Client.Core.Messages;

/// <summary>Shows the match's one-line notices, one at a time.</summary>
public sealed partial class BilliardSmallMessagesUi : KelvoBehavior
{
    /// <summary>How long a notice stays that leaves by itself, while others wait and while none does.</summary>
    private const float MinShowingTime = 1;
    private const float DefaultShowingTime = 2.5f;

    private readonly List<Message> _queue = [];
    private SceneObject _panelGo;
    private Animator _showHideAnimator;

    /// <summary>What is shown for a message, by its key.</summary>
    private Dictionary<string, SceneObject> _configsDict;
    private Message? _activeMessage;
    private float _currentShowingTime;

    protected override void OnCreated()
    {
        _panelGo.SetActive(false);
        var messages = Billiard.instance.smallMessages;
        messages.onTemporaryMessageRequested += TryEnqueueTemporaryMessage;
        messages.onMessageShowRequested += TryShowMessage;
        messages.onMessageHideRequested += TryHideMessage;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance?.smallMessages is not { } messages)
            return;
        messages.onTemporaryMessageRequested -= TryEnqueueTemporaryMessage;
        messages.onMessageShowRequested -= TryShowMessage;
        messages.onMessageHideRequested -= TryHideMessage;
    }

    protected override void OnUpdate()
    {
        if (_activeMessage == null)
        {
            if (_queue.Count == 0)
                return;
            _activeMessage = _queue[0];
            _queue.RemoveAt(0);
            foreach (var (key, notice) in _configsDict)
                notice.SetActive(key == _activeMessage.key);
            _currentShowingTime = 0;
        }

        var stays = _activeMessage.manuallyControlled
            ? !_activeMessage.canceled
            : _currentShowingTime < (_queue.Count == 0 ? DefaultShowingTime : MinShowingTime);
        if (stays)
        {
            _panelGo.SetActive(true);
            _currentShowingTime += frame.deltaTime;
        }
        else if (_showHideAnimator.state == "Hidden")
        {
            _panelGo.SetActive(false);
            _activeMessage = null;
        }
        _showHideAnimator.SetBool("Show", stays);
    }

    private void TryEnqueueTemporaryMessage(string key) => Enqueue(key, false);

    private void TryShowMessage(string key) => Enqueue(key, true);

    private void TryHideMessage(string key)
    {
        if (_activeMessage is { canceled: false } active && active.key == key)
            active.canceled = true;
        else if (_queue.FindIndex(message => message.key == key) is >= 0 and var index)
            _queue.RemoveAt(index);
    }

    private void Enqueue(string key, bool manuallyControlled)
    {
        if (_configsDict.ContainsKey(key))
            _queue.Add(new Message(key, manuallyControlled));
        else
            engine.log.Error($"Unknown message key {key}");
    }

    private sealed record Message(string key, bool manuallyControlled)
    {
        public bool canceled;
    }
}
