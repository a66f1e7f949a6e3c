namespace com.game.vo;

// The player's partner, who may ride along.
public partial class PlayerVo
{
    public ulong loveId { get; set => Write(ref field, value); }
    public bool loveOnline { get; set => Write(ref field, value); }
    public uint loveFaithLvl { get; set => Write(ref field, value); }
    public uint loveTime { get; set => Write(ref field, value); }

    /// <summary>The record is a partner who rides along.</summary>
    public bool IsFollowLove { get; set; }

    public bool IsMarry => loveState == LoveState.Married && loveId != 0;
    public bool IsLover => loveState == LoveState.Love && loveId != 0;
    public bool IsSingleDog => loveState == LoveState.SingleDog;

    public LoveState loveState
    {
        get;
        set
        {
            if (field == value) return;
            Write(ref field, value);
            if (IsMe) MeVo.instance.DataUpdate(MeVo.DataLoveStatusUpdata);
        }
    }

    public string? loveName
    {
        get;
        set
        {
            Write(ref field, value);
            Seen?.SetLoveName(value);
        }
    }

    /// <summary>Who rides along. The scene shows and removes them; the own player comes by itself.</summary>
    public PMapLove? FollowLove
    {
        get;
        set
        {
            if (value?.id == MeVo.instance.Id)
            {
                field = null;
                return;
            }
            if (value != null && value.id != field?.id) MapMode.Instance.AddFllowLovePlayer(this, value);
            else if (value == null && field != null && PlayerMgr.Instance.getPlayer(field.id) is { IsFollowLove: true })
                PlayerMgr.Instance.removePlayer(field.id, delay: false, isRemoveLoveFollow: true);
            field = value;
        }
    }

    /// <summary>After a change of scene the partner has to come again.</summary>
    public void ReCreateFollowLove()
    {
        if (FollowLove != null) MapMode.Instance.AddFllowLovePlayer(this, FollowLove);
    }
}
