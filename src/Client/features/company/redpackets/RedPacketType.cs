namespace com.game.module.RedPackets;

/// <summary>Free packets are filled by their sender; the other two come with a payment.</summary>
public enum RedPacketType : byte { World = 1, Guild, WorldChongzhi, GuildChongzhi }

/// <summary>What a packet is to one player.</summary>
public enum RedPacketStatus : byte { CanGet = 1, HadGet, NoLeft, DateOut }

public enum RedPacketSubViewType : byte { world = 1, guild, record }

public static class RedPacketKinds
{
    /// <summary>The answer to a grab that came too late. It is a result, and not shown as an error.</summary>
    public const ushort NoShareLeft = 5406;

    public static bool IsPaid(byte type) => type > (byte)RedPacketType.Guild;
}
