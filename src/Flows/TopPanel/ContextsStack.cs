using System.Collections;

namespace Client.LobbyTopPanelsVisualization
{
    /// <summary>What a screen wants the top panel to show.</summary>
    public sealed record Context(MainPanel.Context mainPanel)
    {
        public static Context hidden { get; } = new MainPanel.ContextBuilder();

        public static implicit operator Context(MainPanel.ContextBuilder builder) => new(builder.Build());
    }

    /// <summary>The ticket for popping what was pushed.</summary>
    public interface IContextHandler;

    namespace ContextsStack
    {
        public interface IModel
        {
            bool hasContext { get; }

            Context GetCurrentContext();
        }

        public interface IController
        {
            IContextHandler PushContext(Context context);

            void PopContext(IContextHandler contextHandler);

            /// <summary>Keeps the declaration on the stack for as long as the process runs.</summary>
            IEnumerator Run(Context context, IEnumerator process);
        }

        public interface ITriggers
        {
            event Action? onCurrentContextChanged;
        }

        /// <summary>The declarations of the open screens; the panel shows the topmost.</summary>
        public sealed class ContextsStack : IModel, IController, ITriggers
        {
            private readonly Stack<Item> _stackContexts = [];

            public event Action? onCurrentContextChanged;

            public bool hasContext => _stackContexts.Count > 0;

            public Context GetCurrentContext() => _stackContexts.Peek().context;

            public IContextHandler PushContext(Context context)
            {
                var item = new Item(context);
                _stackContexts.Push(item);
                onCurrentContextChanged?.Invoke();
                return item;
            }

            public void PopContext(IContextHandler contextHandler)
            {
                if (_stackContexts.Pop() != contextHandler)
                    throw new Exception("ContextsStack: attempt pop other context");
                onCurrentContextChanged?.Invoke();
            }

            public IEnumerator Run(Context context, IEnumerator process)
            {
                var handler = PushContext(context);
                yield return process;
                PopContext(handler);
            }

            private sealed class Item(Context context) : IContextHandler
            {
                public Context context { get; } = context;
            }
        }
    }
}
