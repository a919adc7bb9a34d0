using System.Collections;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;

namespace Client.Core.Messages;

/// <summary>Shows the match's announcements one at a time, in the order in which they came. A tap sends one off early.</summary>
public sealed partial class BilliardCoreMessagesUi : KelvoBehavior
{
    private readonly Dictionary<string, BilliardCoreMessageUi> _configsDict = [];
    private readonly Queue<QueuedMessage> _queue = new();
    private SceneObject _messagesRoot;
    private ActiveMessage? _activeMessage;
    private bool _prevAnyKeyPressed;
    private bool _skip;

    protected override void OnCreated()
    {
        foreach (var (key, uiTemplate) in BilliardCoreMessagesConfig.Create())
        {
            var view = uiTemplate.Instantiate(_messagesRoot.transform);
            view.sceneObject.SetActive(false);
            _configsDict.Add(key, view);
        }
        _messagesRoot.SetActive(false);
        Billiard.instance.coreMessages.onNewMessageRequested += Enqueue;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            Billiard.instance.coreMessages.onNewMessageRequested -= Enqueue;
    }

    protected override void OnUpdate()
    {
        var anyKeyPressed = engine.pointer.pressed.Count > 0 || engine.keyboard.isAnyKeyHeld || engine.isBackPressed;
        _skip |= anyKeyPressed && !_prevAnyKeyPressed;
        _prevAnyKeyPressed = anyKeyPressed;

        if (_activeMessage != null)
            Refresh(_activeMessage);
        else if (_queue.TryDequeue(out var next))
            Show(next);
    }

    private void Enqueue(BilliardCoreMessage message, AsyncOperation operation)
    {
        if (_configsDict.ContainsKey(message.viewConfigKey))
        {
            _queue.Enqueue(new QueuedMessage(message, operation));
            return;
        }
        engine.log.Error($"Unknown message view config key {message.viewConfigKey}");
        operation.SetFinished();
    }

    private void Refresh(ActiveMessage active)
    {
        if (active.queued.operation.isFinished)
        {
            _messagesRoot.SetActive(false);
            active.widget.sceneObject.SetActive(false);
            _activeMessage = null;
        }
        else if (_skip && active.queued.message.isSkippable && !active.cancellationToken.IsCancellationRequested())
        {
            active.cancellationToken.CancelRequest();
            _skip = false;
        }
    }

    private void Show(QueuedMessage next)
    {
        _skip = false;
        var (message, operation) = next;
        var active = new ActiveMessage(next, _configsDict[message.viewConfigKey], new CancellationToken());
        _activeMessage = active;
        _messagesRoot.SetActive(true);
        active.widget.sceneObject.SetActive(true);
        StartProcedure(Run());
        if (message.uiSoundName.Length > 0)
            SoundManagerStaticContainer.instance?.PlaySoundUi(message.uiSoundName, 0);

        IEnumerator Run()
        {
            // whoever waits for the message goes on even if it can't be shown
            try
            {
                active.widget.Setup(message);
                yield return active.widget.StartShow(active.cancellationToken);
            }
            finally
            {
                operation.SetFinished();
            }
        }
    }

    private sealed record QueuedMessage(BilliardCoreMessage message, AsyncOperation operation);

    private sealed record ActiveMessage(QueuedMessage queued, BilliardCoreMessageUi widget, CancellationToken cancellationToken);
}
