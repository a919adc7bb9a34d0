/*
 * Leads a test purchase through two waiting lists, both moved on by a clock that ticks once a
 * frame. InitiatePurchase puts the item on the first; when that delay is over, StoreResponse moves
 * it to the second and reports the deferral, and when the second is over the purchase callback
 * runs. Each list is kept in the preferences under its own key and loaded on creation.
 */
using Orvex;
using QuarnMobile.PlatformOrvex;

namespace Quarn;

/// <summary>Plays the store's part: answers after one delay, and keeps the purchase deferred for another. Both survive a quit.</summary>
internal sealed class TestStoreSimulator
{
    private readonly Delayer _storeResponseDelayer;
    private readonly Delayer _deferredDelayer;
    private readonly Action<string> _deferredCallback;

    public TestStoreSimulator(
        Preferences preferences, TimeSpan storeResponseDelay, TimeSpan deferredDelay, Action<string> purchaseCallback, Action<string> deferredCallback)
    {
        var clock = Clock.Create("TestStoreSimulator");
        _deferredCallback = deferredCallback;
        _storeResponseDelayer = new Delayer(clock.engine, preferences, "TestDelayedPurchases_StoreResponse", storeResponseDelay, StoreResponse);
        _deferredDelayer = new Delayer(clock.engine, preferences, "TestDelayedPurchases_Deferred", deferredDelay, purchaseCallback);
        clock.onTick += _storeResponseDelayer.Update;
        clock.onTick += _deferredDelayer.Update;
    }

    public IEnumerable<string> waitingItemIds => _storeResponseDelayer.itemIds.Concat(_deferredDelayer.itemIds);

    public void InitiatePurchase(string itemId) => _storeResponseDelayer.AddItem(itemId);

    /// <summary>Completes every waiting purchase now.</summary>
    public void ExecuteDelayed()
    {
        // The order matters: the first flush moves items on to the second list, and the second
        // completes them along with those already there.
        _storeResponseDelayer.Flush();
        _deferredDelayer.Flush();
    }

    private void StoreResponse(string itemId)
    {
        // With no deferred delay AddItem has already completed the purchase and returns false.
        // Reporting a deferral after that would mark a finished item as deferred.
        if (_deferredDelayer.AddItem(itemId))
            _deferredCallback(itemId);
    }

    private sealed class Delayer(Engine engine, Preferences preferences, string prefKey, TimeSpan delay, Action<string> callback)
    {
        /// <summary>
        /// Item ids with the UTC time at which each is due, so time spent outside the game counts
        /// too.
        /// </summary>
        private readonly Dictionary<string, DateTime> _delayedItems = Load(engine, preferences, prefKey);
        private string[] _finishedItemIds = [];

        public IEnumerable<string> itemIds => _delayedItems.Keys;

        /// <returns>Whether the item has to wait; without a delay the callback comes at once.</returns>
        public bool AddItem(string itemId)
        {
            if (delay <= TimeSpan.Zero)
            {
                callback(itemId);
                return false;
            }
            // Throws if the item is already waiting; the caller has to rule that out.
            _delayedItems.Add(itemId, engine.frame.utcNow + delay);
            Save();
            return true;
        }

        public void Update()
        {
            // Delivers what the update before found due, then looks for the next ones. An item due
            // at 12:00:00 is found in the first update after that moment and delivered one update
            // later.
            Deliver(_finishedItemIds);
            _finishedItemIds = [.. itemIds.Where(itemId => _delayedItems[itemId] < engine.frame.utcNow)];
        }

        /// <summary>
        /// Works on a copy of the ids, because delivery changes the dictionary.
        /// </summary>
        public void Flush() => Deliver([.. itemIds]);

        private void Deliver(string[] dueItemIds)
        {
            // Remove serves as the filter: an id that a flush has delivered in the meantime is
            // skipped. Each item leaves the dictionary just before its own callback, which may
            // therefore add it again.
            foreach (var itemId in dueItemIds.Where(_delayedItems.Remove))
            {
                callback(itemId);
                // Saved only after the callback, so a quit in the middle of it leaves the entry
                // stored for the next start.
                Save();
            }
        }

        private void Save()
        {
            preferences.SetString(prefKey, Serialization.ToJson(_delayedItems, false, true));
            preferences.Save();
        }

        private static Dictionary<string, DateTime> Load(Engine engine, Preferences preferences, string prefKey)
        {
            var json = preferences.GetString(prefKey);
            try
            {
                return json == "" ? [] : Serialization.FromJson<Dictionary<string, DateTime>>(json);
            }
            catch (Exception exception)
            {
                // Unreadable text is deleted so that it doesn't fail again on each start; the
                // purchases in it are dropped.
                preferences.DeleteKey(prefKey);
                engine.log.Error($"Cannot load delayed test purchases.\nMessage: {exception.Message}\nJson: {json}");
                return [];
            }
        }
    }
}
