using System.Collections;
using Client.Core;
using Common.Core.Pool8.UI;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

/// <summary>The lines beside the large messages. They concern the player's own turn, and are dropped in the opponent's.</summary>
internal sealed class SmallMessagesApplier(MessagesWidget messagesWidget, CoreScenarioContext context)
{
    private readonly MessagesWidget _widgets = messagesWidget;
    private readonly ComponentsContainer _components = context.components;
    private readonly ProcessSlot _smallMessage = new(context.parallelProcessor);
    private readonly ProcessSlot _topMessage = new(context.parallelProcessor);

    private bool isPlayerTurn => _components.controllingParticipant.isPlayerTurn;
    private bool isCallingPocket => isPlayerTurn && _components.controlState.state == State.CallingPocket;

    public void Tick()
    {
        if (!_smallMessage.isActive)
            TickSmallMessage();
        if (!_topMessage.isActive && _components.cueOutOfChargeToShow.needShow)
            ShowOutOfCharge();
    }

    public void Deinitialize()
    {
        _smallMessage.Interrupt();
        _topMessage.Interrupt();
    }

    private void TickSmallMessage()
    {
        if (isCallingPocket)
        {
            context.soundManager.PlaySoundUi(context.soundsConfig.ballTypeDefinedSoundName, 0);
            var prompt = _widgets.callingPocketSmallMessageWidget;
            _smallMessage.Start(TableMessages.Show(prompt, prompt.Show, WaitForCall(), prompt.Hide));
        }
        else if (_components.cueChargeUpToShow.needShow)
        {
            var news = _widgets.chargeUpSmallMessageWidget;
            if (isPlayerTurn)
                _smallMessage.Start(TableMessages.Show(news, news.Show, context.externalTimer.Delay(news.showDelay), news.Hide));
            _components.cueChargeUpToShow.Set(false);
        }
    }

    private void ShowOutOfCharge()
    {
        if (isPlayerTurn)
        {
            var warning = _widgets.cueOutOfChargeMessageWidget;
            _topMessage.Start(TableMessages.Show(warning, warning.Show, context.externalTimer.Delay(warning.showDelay), warning.Hide));
            _components.cueOutOfChargeToShow.SetShown();
        }
        _components.cueOutOfChargeToShow.SetOutOfCharge(false);
    }

    private IEnumerator WaitForCall()
    {
        while (isCallingPocket)
            yield return null;
    }
}
