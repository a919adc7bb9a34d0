using Client.Services.Notifications;
using QuarnMobile.Notifications;
using static Client.Services.Notifications.INotificationFactory;

namespace Client.NotificationsProviders;

/// <summary>Says when a box is ready, or soon that one waits while none is on its way.</summary>
public sealed class SlotLootBoxes(INotificationFactory notificationFactory, Player.SlotLootBoxes.IModel slotLootBoxes, Player.Timer.IModel timer) : IProvider
{
    private static readonly TimeSpan _idleDelay = TimeSpan.FromMinutes(5);

    public void CollectNotifications(INotificationsCollector collector)
    {
        foreach (var slotIndex in Enumerable.Range(0, slotLootBoxes.slotsCount).Where(slotLootBoxes.IsUnlocking))
            if (slotLootBoxes.GetUnlockUtc(slotIndex) - timer.utcNow is { Ticks: >= 0 } timeLeft)
                Add(NotificationsIds.GetSlotLootBoxOpened(), timeLeft);
        if (slotLootBoxes.HasLootBoxes() && !slotLootBoxes.HasUnlockingLootBoxes())
            Add(NotificationsIds.GetNoOpeningSlotLootBoxes(), _idleDelay);

        void Add(string id, TimeSpan delay) => collector.Add(notificationFactory.Create(id, Priority.SlotLootBox, ShiftMode.Forward, delay));
    }
}
