namespace com.game.module.RedPackets;

/// <summary>A list that comes page by page: the first starts it anew, the next one continues it, and any other is dropped.</summary>
public class PagedList<T>
{
    public List<T> list { get; } = [];
    public byte page { get; private set; }
    public byte totalPage { get; private set; }

    /// <param name="startsAnew">Whatever its number, the page takes the place of what is held.</param>
    public bool Take(byte page, byte totalPage, IEnumerable<T> entries, bool startsAnew = false)
    {
        if (page == 1 || startsAnew) list.Clear();
        else if (page != this.page + 1) return false;
        this.page = page;
        this.totalPage = totalPage;
        list.AddRange(entries);
        return true;
    }

    /// <summary>What asks for the next page; nothing on the last.</summary>
    public Action? Next(Action<byte> ask) => page < totalPage ? () => ask((byte)(page + 1)) : null;
}

/// <summary>Who has grabbed how much of one packet; within each page the latest first.</summary>
public sealed class LuckList : PagedList<PRecvPacketRole>
{
    public uint packetId { get; private set; }
    public ulong bestId { get; private set; }
    public byte recvNum { get; private set; }
    public byte totalNum { get; private set; }

    public bool Take(uint packetId, byte page, byte totalPage, ulong bestId, byte recvNum, byte totalNum, List<PRecvPacketRole> grabbers)
    {
        grabbers.Sort(static (a, b) => b.time.CompareTo(a.time));
        if (!Take(page, totalPage, grabbers, startsAnew: packetId != this.packetId)) return false;
        this.packetId = packetId;
        this.bestId = bestId;
        this.recvNum = recvNum;
        this.totalNum = totalNum;
        return true;
    }
}
