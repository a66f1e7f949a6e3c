namespace com.game.module.Love;

// The scene for a new couple. It plays in towns and fields; elsewhere it waits, and there is room for one to wait.
public sealed partial class LoveMode
{
    private const int CouplesGuide = 219;

    /// <summary>The two, of whom none stands for the player, and whether they marry.</summary>
    public Tuple_Old<PMapRole?, PMapRole?, bool>? waitPlayEffectRoleVo;

    private LoverSuccEffect? loverEffect;

    private static bool SuitsEffect => !MapMode.IsChangingScene && MapParser.Instance.MapVo?.type is MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP;

    public void CacheLoveEffect(PMapRole? a, PMapRole? b, bool isMarry) => waitPlayEffectRoleVo = new(a, b, isMarry);

    public void PlayLoverEffect(PMapRole? a, PMapRole? b, bool isMarry)
    {
        if (!SuitsEffect)
        {
            waitPlayEffectRoleVo ??= new(a, b, isMarry);
            return;
        }
        if (loverEffect.Exists) return;
        var first = a ?? ConvertMeVoToMapRole(Me);
        waitPlayEffectRoleVo = null;
        loverEffect = new SceneObject("LoverCamera").Add<LoverSuccEffect>();
        loverEffect.EffectFinish = () =>
        {
            loverEffect = null;
            MessageManager.Show(Word("LoveMode_1900", Verbatim(first.name), GetStateName(Me.loveState)));
            Timers.After(0.01f, static () => GuideScriptManager.Instance.BeginScript(CouplesGuide));
        };
        loverEffect.Cast(first, b ?? ConvertMeVoToMapRole(Me), isMarry ? RoleDisplay.Unarmed : RoleDisplay.Armed);
    }

    public void OnModelLoadComplete(SceneObject model) => loverEffect?.SetTargetB(model.Transform);

    public PMapRole ConvertMeVoToMapRole(MeVo meVo) => new()
    {
        job = meVo.job, weapon = meVo.WeaponId, weaponStar = meVo.WeaponStar, fashion = meVo.fashionId, fashionStar = meVo.FashionStar,
        wing = meVo.WingId, wingAwakeLevel = meVo.WingStar, name = meVo.Name ?? "",
    };

    /// <summary>The next player finds the game's cameras on.</summary>
    public override void Clear()
    {
        if (loverEffect.Exists) loverEffect.Object.Destroy();
        base.Clear();
    }
}
