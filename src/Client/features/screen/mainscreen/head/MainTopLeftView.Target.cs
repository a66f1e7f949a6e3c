using System.Numerics;

namespace com.game.module.main;

// The head of whoever was hit or tapped last. Those who fill it also show it.
public sealed partial class MainTopLeftView
{
    private const float OutOfReach = 20;

    /// <summary>Monsters that are made from the player's record, or from the lover's.</summary>
    private const uint FirstDouble = 982001, SecondDouble = 982002;

    /// <summary>Adds the health in figures to the count of layers.</summary>
    public static bool showHp;

    [Child("btn_Otherhead")] public SceneObject? btn_othershead;
    [Child("btn_Otherhead/background")] private Sprite othersheadSprite;
    [Child("btn_Otherhead/hp")] private ProgressBar otherHp;
    [Child("btn_Otherhead/hp/img")] private Sprite othershpImg;
    [Child("btn_Otherhead/hp/back")] private Sprite othersBackImg;
    [Child("btn_Otherhead/hp/value")] private Label othersHpValue;
    [Child("btn_Otherhead/hp/value1")] private Label othersHpValuePer;
    [Child("btn_Otherhead/sld")] private ProgressBar othersSheild;
    [Child("btn_Otherhead/sld/value")] private Label othersSheildValue;
    [Child("btn_Otherhead/level")] private Label labothersLevel;
    [Child("btn_Otherhead/nameBg/name")] private Label labothersName;

    private ulong otherCurHp;

    public MonsterVo? MonsterInfo { get; private set; }
    public PlayerVo? PlayerInfo { get; private set; }
    public bool IsOtherShown => btn_othershead is { ActiveSelf: true };

    public void GetMonsterInfo(MonsterVo temp)
    {
        if (gameObject == null || temp.MonsterVO is not { } row) return;
        othersheadSprite.Get<HeadSpriteIcon>()?.Destroy();
        othersheadSprite.Enabled = true;
        othersheadSprite.Get<Picture>()!.Enabled = false;
        tanchuang.SetActive(false);
        if (!ShowFace(temp, row)) return;
        if (temp.Hp == 0)
        {
            Log.Info($"monster {temp.Id} of kind {row.id} has no health to show");
            return;
        }
        MonsterInfo = temp;
        PlayerInfo = null;
        otherCurHp = temp.CurHp;
        var layers = new HpLayers(temp.Hp, row.hp_count);
        var left = layers.Left(temp.CurHp);
        var (front, behind) = LayerColours.Of(left, row.hp_count);
        ShowBar(layers.FillToEdge(temp.CurHp), front, behind);
        othersHpValuePer.Text = FormattableString.Invariant($"{Share(temp.CurHp, temp.Hp) * 100:f1}%");
        othersHpValue.Text = row.hp_count <= 1 ? "" : showHp ? $"×{left}   {temp.CurHp}/{temp.Hp}" : $"×{left}";
        labothersLevel.Text = $"lv.{(temp.Level != 0 ? temp.Level : temp.lvl)}";
        labothersName.Text = Verbatim(temp.Name);
        SetShieldBarValue(temp.CurSheldDef, temp.MaxShielDef);
    }

    public void GetPlayerInfo(PlayerVo? temp)
    {
        if (gameObject == null || temp == null) return;
        HeadSpriteIcon.On(othersheadSprite.Object).SetInfo(temp.Id, temp.job, temp.custom_icon);
        MonsterInfo = null;
        PlayerInfo = temp;
        otherCurHp = temp.CurHp;
        var share = Share(temp.CurHp, temp.Hp);
        ShowBar(share, temp.IsRedName ? LayerColours.Red : LayerColours.Green, behind: null);
        othersHpValuePer.Text = $"{MathF.Round(share * 100)}%";
        othersHpValue.Text = "";
        labothersLevel.Text = VoUtils.GetLevelString((uint)temp.Level, false).First;
        labothersName.Text = Verbatim(temp.Name);
        SetShieldBarValue(0, 0);
        if (menuSubject != temp.Id) tanchuang.SetActive(false); // what it offers was meant for somebody else
    }

    public void PlayerDeath(PlayerVo? temp)
    {
        if (temp == null || temp != PlayerInfo) return;
        PlayerInfo = null;
        tanchuang?.SetActive(false);
        btn_othershead?.SetActive(false);
    }

    public void SetShieldBarValue(int CurShielDef, int MaxShielDef)
    {
        if (gameObject == null) return;
        othersSheild.Object.SetActive(CurShielDef > 0 && MaxShielDef > 0);
        if (!othersSheild.Object.ActiveSelf) return;
        othersSheild.Value = (float)CurShielDef / MaxShielDef;
        othersSheildValue.Text = $"{CurShielDef}/{MaxShielDef}";
    }

    public void ClearOthersHpInfo()
    {
        othersheadSprite.Atlas = null;
        labothersLevel.Text = othersHpValue.Text = labothersName.Text = "";
    }

    /// <summary>False for the double of a lover who is not among the friends: nothing is known of that face.</summary>
    private bool ShowFace(MonsterVo monster, SysMonsterVo row)
    {
        const int suffix = 3;
        var isDouble = (uint)row.id is FirstDouble or SecondDouble;
        othersheadSprite.Atlas = AtlasManager.Instance.GetAtlas(isDouble ? "CommonIcon" : "MonsterHeadAtlas");
        var isOwn = monster.robot?.name is { Length: >= suffix } name && name[..^suffix] == Me.Name;
        if (!isDouble) othersheadSprite.SpriteName = $"{monster.Icon}";
        else if ((isOwn ? Me.job : FriendMode.Instance.findFriend(Me.loveId)?.job) is { } job)
            othersheadSprite.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(job);
        else return false;
        return true;
    }

    private void ShowBar(float fill, string front, string? behind)
    {
        otherHp.Value = fill;
        othershpImg.SpriteName = front;
        othersBackImg.Object.SetActive(behind != null);
        if (behind != null) othersBackImg.SpriteName = behind;
    }

    private void HideTarget()
    {
        DamageCheck.Instance.ShowOtherHead = false;
        tanchuang.SetActive(false);
        btn_othershead!.SetActive(false);
    }

    /// <summary>In town and field a target is forgotten when one walks away from it.</summary>
    private void LoseFarTarget()
    {
        if ((MonsterInfo ?? (BaseRoleVo?)PlayerInfo) is not { } target || Vector3.Distance(Me.PointPos, target.PointPos) < OutOfReach) return;
        if (BaseDataMgr.instance.GetMapVo(Me.mapId)?.type is not (MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP)) return;
        MonsterInfo = null;
        PlayerInfo = null;
        HideTarget();
    }
}
