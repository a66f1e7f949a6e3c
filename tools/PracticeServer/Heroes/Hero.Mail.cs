using com.game.module.Mail;

namespace Lanternvale.PracticeServer;

public sealed class Letter
{
    public uint Id, Sent;
    public MailType Sort;
    public string Title = "", Text = "";
    public bool IsRead;

    /// <summary>Empty once they have been taken.</summary>
    public List<PGoodsSimple> Goods = [];
}

public sealed class Mailbox
{
    public const int Size = 100;

    /// <summary>The oldest first.</summary>
    public List<Letter> Letters = [];

    /// <summary>The last that was there when the player last read one.</summary>
    public uint Seen;
}

public sealed partial class Hero
{
    /// <summary>Sends the hero a letter, also while away. More goods than a letter shows go into several.</summary>
    public void Mail(string title, string text, params IEnumerable<PGoodsSimple> goods) => Post(MailType.mail, title, text, goods);

    /// <summary>The same for the guild's tab.</summary>
    public void GuildMail(string title, string text, params IEnumerable<PGoodsSimple> goods) => Post(MailType.guild, title, text, goods);

    private void Post(MailType sort, string title, string text, IEnumerable<PGoodsSimple> goods)
    {
        var isMoney = goods.Where(static part => part.count > 0).ToLookup(static part => part.id is Currency.Gold or Currency.Diamonds);
        var parcels = isMoney[false].Chunk(MailConst.ATTACHITEM_COUNT).DefaultIfEmpty([]).Select(static some => some.ToList()).ToList();
        parcels[0].AddRange(isMoney[true]);
        Record<Mailbox>().Letters
            .AddRange(parcels.Select(parcel => new Letter { Id = World.NewId(), Sent = Clock.Now, Sort = sort, Title = title, Text = text, Goods = parcel }));
        var count = (byte)Math.Min(parcels.Count, byte.MaxValue);
        Session?.Send(sort == MailType.guild ? new MailNewMailInformMsg_12_6 { guildCount = count } : new() { normalCount = count });
    }
}
