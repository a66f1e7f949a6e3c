namespace com.game.module.Advance;

/// <summary>Weapon, wings and mount: the hero's tracks whose stages have stars. They are told in the same messages.</summary>
public abstract class StarredTrackMode<T> : HeroTrackMode<T> where T : StarredTrackMode<T>, new()
{
    public TrackAdvance? jinjiemsg { get; private set; }

    protected HeroTrackInfo? Info { get; private set; }

    protected override TrackState? Record => Info is { } it ? new(it.lvl, it.star, it.talent, it.grow, it.bless, it.blessExpire, it.skillList) : null;

    /// <summary>The preview of the stage that comes after a record.</summary>
    protected abstract TrackAdvancetipsMode NextAfter(HeroTrackInfo left);

    /// <summary>An attempt has been answered, if only by a refusal.</summary>
    public void TakeReply(TrackAdvance reply)
    {
        if (RefusesAttempt(reply.code)) return;
        TrackEffects.Doubled(reply.isDouble);
        UpdateJinjieMsg(reply);
    }

    public void UpdateJinjieMsg(TrackAdvance msg)
    {
        jinjiemsg = msg;
        if (Info is { } record)
        {
            record.bless = msg.bless;
            record.blessCount = msg.blessCount;
            record.blessExpire = msg.blessExpire;
        }
        TakeAttempt(new(msg.lvl, msg.star, msg.bless, msg.blessExpire));
    }

    public override void UpdateSkillUpMsg(TrackSkills msg)
    {
        Info?.skillList = msg.skillList;
        base.UpdateSkillUpMsg(msg);
    }

    protected void TakeInfo(HeroTrackInfo info)
    {
        var next = Info is { } left ? NextAfter(left) : null;
        Info = info;
        TakeRecord(next);
    }
}
