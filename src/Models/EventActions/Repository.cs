namespace Client.PlayerEventActions
{
    /// <summary>Something that the lobby has to show or do. Two actions are the same only when they are one object.</summary>
    public interface IAction;

    namespace Repository
    {
        public interface IModel
        {
            bool HasAction<T>() where T : IAction;
        }

        public interface IController
        {
            /// <summary>Takes the oldest of its kind out of the queue.</summary>
            T ConsumeAction<T>() where T : IAction;
        }

        public interface ICheatsController
        {
            void AddAction(IAction action);

            /// <summary>From now on actions count as shown the moment they are added.</summary>
            void EnableImmediateConsume();

            void DisableImmediateConsume();
        }

        /// <summary>The queue as its observers see it.</summary>
        public interface IInternalController
        {
            event Action<IAction>? onActionConsumed;

            void AddAction(IAction action);

            /// <summary>For an action whose cause has gone; it doesn't count as consumed.</summary>
            void RemoveAction(IAction action);
        }

        public sealed class Component : IModel, IController, ICheatsController, IInternalController
        {
            private readonly List<IAction> _playerEventActions = [];
            private bool _immediateConsume;

            public event Action<IAction>? onActionConsumed;

            public bool HasAction<T>() where T : IAction => _playerEventActions.Exists(static action => action is T);

            public T ConsumeAction<T>() where T : IAction
            {
                var action = _playerEventActions.Find(static action => action is T)
                    ?? throw new Exception("ActionsRepository: action not found") { Data = { ["ActionType"] = typeof(T) } };
                Consume(action);
                return (T)action;
            }

            public void AddAction(IAction action)
            {
                _playerEventActions.Add(action);
                if (_immediateConsume)
                    Consume(action);
            }

            public void RemoveAction(IAction action)
            {
                var index = _playerEventActions.FindIndex(queued => ReferenceEquals(queued, action));
                if (index >= 0)
                    _playerEventActions.RemoveAt(index);
            }

            public void EnableImmediateConsume() => _immediateConsume = true;

            public void DisableImmediateConsume() => _immediateConsume = false;

            private void Consume(IAction action)
            {
                RemoveAction(action);
                onActionConsumed?.Invoke(action);
            }
        }
    }
}
