/*
 * Loads a weapon and its effect, and hangs them in the actor's right hand. CreateWeapon drops the
 * old weapon and loads the template; LoadWeaponCallBack takes a cached weapon or a copy, calls
 * AddWeapon, and then loads the effect. AddWeapon returns early until weapon and body both exist,
 * so it can be called again whenever one of them arrives. An effect that comes too early waits in
 * weaponEffectModel, and showWeapon remembers whether the weapon is put away.
 */
using System.Numerics;
using com.game.module.Role;

namespace com.world.bases;

/// <summary>Where a weapon is wanted. It is always in the hand.</summary>
public enum WeaponParentPos { AutoJudgeByMap, onHand, OnBack }

// The weapon in the right hand, with an effect and a glow of its own.
public partial class BaseDisplay
{
    private const string Chest = "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/",
        BackBone = Chest + "weapon_back",
        HandBone = Chest + "Bip001 Neck/Bip001 R Clavicle/Bip001 R UpperArm/Bip001 R Forearm/Bip001 R Hand/weapon_hand";

    private readonly LatestModel weaponLoad = new();
    private readonly UsedAddress weapon = new(), weaponEffect = new();

    /// <summary>An effect that came before the weapon was in the hand.</summary>
    private SceneObject? weaponEffectModel;
    private SceneObject? shownWeaponEffect;

    /// <summary>Riders put their weapon away.</summary>
    private bool showWeapon = true;

    public SceneObject? GoWeapon { get; private set; }
    public SceneObject? TransWeaponBack { get; private set; }
    public SceneObject? TransWeaponHand { get; private set; }

    public bool weaponLoaded { get => weapon.IsUsed; set => weapon.IsUsed = value; }
    public bool weaponELoaded { get => weaponEffect.IsUsed; set => weaponEffect.IsUsed = value; }

    public WeaponParentPos weaponParentPos
    {
        get;
        set
        {
            field = value;
            AddWeapon();
        }
    }

    /// <summary>Loads a weapon. Nobody is seen with one before the player has had a first weapon.</summary>
    public virtual void CreateWeapon(string? url, string? effectUrl)
    {
        if (MapParser.Instance.IsMarryMap || !RoleMode.Instance.HasHadWeapon || string.IsNullOrEmpty(url)) return;
        // Has to come before the new address is set, because DropWeapon files the old weapon in
        // the cache under weapon.Url.
        DropWeapon();
        weapon.Url = url;
        weaponLoaded = true;
        if (!string.IsNullOrEmpty(effectUrl))
        {
            weaponEffect.Url = effectUrl;
            weaponELoaded = true;
        }
        weaponLoad.LoadTemplate(url, template => LoadWeaponCallBack(url, template, effectUrl));
    }

    public void LoadWeaponCallBack(string url, SceneObject template, string? effectUrl)
    {
        if (!GoBase.Exists) return;
        Dispose(GoWeapon);
        // A weapon put into the cache by DropWeapon can be used again here, which saves a copy.
        GoWeapon = AssetManager.Instance.TryGetCache(url) ?? SceneObject.Copy(template);
        if (!GoCloth.Exists) GoWeapon.SetActive(false); // it waits for the hand
        AddWeapon();
        if (!string.IsNullOrEmpty(effectUrl)) weaponLoad.LoadTemplate(effectUrl, LoadWeaponEffectCallBack);
    }

    public void AddWeapon()
    {
        if (MapParser.Instance.IsMarryMap || isSpirit && !isSpiritWeapon || !GoWeapon.Exists || !GoCloth.Exists) return;
        // Both bones are searched again if either is missing. Some bodies use a second back bone,
        // named with "_2", when their actions are replaced.
        if (!TransWeaponBack.Exists || !TransWeaponHand.Exists)
        {
            TransWeaponBack = GoCloth.Find(!isSpirit && Vo?.NeedActionReplace == true ? BackBone + "_2" : BackBone);
            TransWeaponHand = GoCloth.Find(HandBone);
        }
        // A missing back bone does not matter here, as the weapon hangs on the hand.
        if (TransWeaponHand == null) return;
        HangOn(TransWeaponHand, GoWeapon, Vector3.One);
        if (Controller != null) ModelEffectManager.ChangeAlpha(GoWeapon, Controller.CurAlpha);
        // ShowHideWeapon also writes showWeapon, so a weapon hidden here for a mount stays hidden
        // until a later call passes true, as DisposeMount does.
        ShowHideWeapon(!GoMount.Exists && showWeapon);
        // Hands over an effect that was waiting for the hand; with none waiting, the call changes
        // nothing.
        LoadWeaponEffectCallBack(weaponEffectModel);
        UpdateWeaponGlow();
    }

    public void LoadWeaponEffectCallBack(SceneObject? effect)
    {
        // Kept first and cleared after copying, so that an early return below leaves the effect
        // waiting for the next AddWeapon.
        weaponEffectModel = effect;
        // A weapon without a parent is not in the hand yet.
        if (!GoBase.Exists || !effect.Exists || !GoCloth.Exists || GoWeapon is not { IsDestroyed: false, Parent: not null }) return;
        intervalAddWeaponEffect(effect, GoWeapon);
        weaponEffectModel = null;
    }

    /// <summary>Puts a copy of an effect on a weapon; the last one goes.</summary>
    public void intervalAddWeaponEffect(SceneObject effect, SceneObject? weapon)
    {
        if (!weapon.Exists) return;
        Dispose(shownWeaponEffect);
        shownWeaponEffect = SceneObject.Copy(effect, weapon);
        // Done after the copy has its parent, because the weapon's scale and layer count.
        ChangeEffectScale(shownWeaponEffect);
    }

    /// <summary>Changes the weapon, or only how strong it is.</summary>
    public void ChangeWeapon(uint weaponId, byte weaponStar, bool resetReplace = false)
    {
        if (MapParser.Instance.IsMarryMap || Vo is not { } vo) return;
        // Another id loads a new weapon and also renews the shine, even if the star is the same.
        // With the same id, a star going from 3 to 4 renews the shine alone, and an equal star
        // ends the method.
        if (weaponId != vo.WeaponId || resetReplace)
        {
            vo.OrgWeaponId = weaponId;
            vo.WeaponId = weaponId;
            CreateWeapon(vo.weaponUrl, vo.weaponEffectUrl);
        }
        else if (weaponStar == vo.WeaponStar) return;
        // Written before the shine is renewed, because AddWeaponStrenEffect reads the star from
        // the record.
        vo.WeaponStar = weaponStar;
        AddWeaponStrenEffect();
    }

    public void UpdateWeaponGlow() => SetWeaponGlowVisible(GoWeapon, Vo?.WeaponFlowVisible == true);

    public static void SetWeaponGlowVisible(SceneObject? weapon, bool visible)
    {
        if (!weapon.Exists) return;
        weapon.GetBelow<MeshRenderer>(includeInactive: true)?.Material.Glow = visible ? 1 : 0;
        weapon.Find("effect")?.SetActive(visible);
    }

    public void ShowHideWeapon(bool show)
    {
        if (GoWeapon.Exists) GoWeapon.SetActive(show);
        // Remembered even when there is no weapon, so that one still loading obeys it on arrival.
        showWeapon = show;
    }

    public void CheckWeaponVisible() => ShowHideWeapon(!MapParser.Instance.IsMarryMap && !GoMount.Exists);

    /// <summary>Keeps the weapon for others who bear the like.</summary>
    private void DropWeapon()
    {
        weaponLoad.Forget();
        Dispose(shownWeaponEffect);
        // The weapon goes into the cache instead of being disposed of, so its shown effect is
        // removed first.
        if (GoWeapon.Exists) AssetManager.Instance.AddGCache(weapon.Url!, GoWeapon);
        GoWeapon = null;
        weaponEffectModel = null;
        weaponLoaded = false;
        weaponELoaded = false;
    }
}
