/*
 * Checks which slots make the lobby's top panel visible, and how contexts are pushed and popped by
 * ticket. Each push returns the ticket its pop needs, and listeners hear of changes through
 * onCurrentContextChanged.
 */
using Client.LobbyTopPanelsVisualization.ContextsStack;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Declaration = Client.LobbyTopPanelsVisualization.Context;

namespace Flows.Tests.TopPanel;

public class ContextsStackTests
{
    [Fact]
    public void AnySlotButMailBringsThePanel()
    {
        Assert.IsType<Context.NotAllowedState>(Declaration.hidden.mainPanel.state);
        Assert.IsType<Context.NotAllowedState>(new ContextBuilder().WithMail(new MailButtonHandler()).Build().state);

        // A slot requested with a null handler still exists as a SlotContext; only an unrequested
        // slot is null.
        var state = Assert.IsType<Context.AllowedState>(new ContextBuilder().WithHardCurrency(null).Build().state);
        Assert.Equal(new SlotContext(null), state.hardCurrency);
        Assert.Null(state.softCurrency);
    }

    [Fact]
    public void OnlyTheTopmostTicketPops()
    {
        var stack = new ContextsStack();
        var changes = 0;
        stack.onCurrentContextChanged += () => changes++;
        var lower = stack.PushContext(Declaration.hidden);
        stack.PushContext(Declaration.hidden);

        Assert.Equal("ContextsStack: attempt pop other context", Assert.Throws<Exception>(() => stack.PopContext(lower)).Message);
        Assert.Equal(2, changes);

        // The refused pop raised no event, yet lower is now on top and its pop empties the stack.
        stack.PopContext(lower);
        Assert.Equal((3, false), (changes, stack.hasContext));
    }
}
