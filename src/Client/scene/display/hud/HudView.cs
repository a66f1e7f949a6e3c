using System.Numerics;
using com.game.module.Chat;

namespace com.world.bases;

/// <summary>
/// Makes what floats over actors: names, health bars, speech. Each thing is a copy of a template that was loaded after the sign-in, and goes
/// with what it follows. The other part of the class knows how each kind looks.
/// </summary>
public partial class HudView : Component
{
    public enum Type { Me, Player, Npc, Monster, Pet, MapPoint, Text, DropItem, Elf, Dancer }

    private const string Widgets = "UI/Hud/Widget/", Between = "、";

    /// <summary>A new thing waits here until it is placed.</summary>
    private static readonly Vector3 OutOfSight = new(-1000, 0, 0);

    private bool loaded;

    /// <summary>Holds what is put away at present.</summary>
    private SceneObject? away;

    public static HudView? Instance { get => field.Exists ? field : null; private set; }

    /// <summary>All that floats hangs below it.</summary>
    public SceneObject MountPoint { get; set; } = null!;

    // The templates; none before their bundle has come.
    public SceneObject? NicknameGo, ElfNicknameGo, MonsterNickNameGo, PlayerNicknameGo, DancerNicknameGo, HealthGo, BloodGo, InfoGo,
        BossMsgGo, LifeTimeGo, TitleGo, PetDeathGo;

    /// <summary>How often one may still enter through an NPC. No bundle brings it yet; the plate of names stands in.</summary>
    public SceneObject? Fb_NPCNumGo;

    /// <summary>Fonts that scripts have loaded, by name.</summary>
    public Dictionary<string, BitmapFont> Maps { get; } = [];

    [At(SignedIn.HeadUpWidgets)]
    private static void AfterSignIn() => On(ViewTree.go.Find("hudview")!).StartLoadAsset();

    /// <summary>Lets things float on an object of the interface, behind all panels.</summary>
    public static HudView On(SceneObject hud)
    {
        hud.GetOrAdd<Panel>().Depth = -1;
        var view = hud.GetOrAdd<HudView>();
        view.MountPoint = hud.Find("mountpoint") ?? new SceneObject("mountpoint", hud);
        return view;
    }

    /// <summary>Puts away all that floats now. What comes before the end is seen, and stays with the rest.</summary>
    public void PutAway(Lifetime meanwhile)
    {
        var hidden = MountPoint;
        var shown = new SceneObject(MountPoint.Name, Object) { Layer = MountPoint.Layer };
        hidden.SetActive(false);
        MountPoint = shown;
        away = hidden;
        meanwhile.AtEnd(this, () =>
        {
            foreach (var item in shown.Children.ToArray()) item.SetParent(hidden);
            shown.Destroy();
            hidden.SetActive(true);
            MountPoint = hidden;
            away = null;
        });
    }

    /// <summary>Lays these with what is put away, if anything is: they float over somebody who came later and is not to be seen either.</summary>
    public void PutAway(params ReadOnlySpan<SceneObject?> late)
    {
        if (away == null) return;
        foreach (var item in late) item?.SetParent(away);
    }

    protected override void OnCreate() => Instance = this;

    public void StartLoadAsset()
    {
        if (loaded) return;
        loaded = true;
        Load("Nickname", template => NicknameGo = template);
        Load("ElfNickname", template => ElfNicknameGo = template);
        Load("MonsterNickname", template => MonsterNickNameGo = template);
        Load("PlayerNickname", template => PlayerNicknameGo = template);
        Load("DancerNickname", template => DancerNicknameGo = template);
        Load("Health", template => HealthGo = template);
        Load("Blood", template => BloodGo = template);
        Load("HeadInfo", template => InfoGo = template);
        Load("BossMsg", template => BossMsgGo = template);
        Load("LifeTime", template => LifeTimeGo = template);
        Load("TitleInfo", template => TitleGo = template);
        Load("HeadInfoItem", HeadInfoItemPool.Instance.Init);
        LoadWords("Design/filters_zh.assetbundle", words => ChatMode.Instance.FilterString = words);
        LoadWords("Design/filters_name.assetbundle", words => ChatMode.Instance.FilterStringName = words);
        Load("PetDeath", template => PetDeathGo = template);
    }

    public void LoadBitmapFontBack(SceneObject? gObject)
    {
        if (gObject?.Get<BitmapFont>() is { } font) Maps[gObject.Name] = font;
    }

    private static void Load(string widget, Action<SceneObject> take) =>
        AssetManager.Instance.LoadAsset<SceneObject>($"{Widgets}{widget}.assetbundle", loaded => { if (loaded != null) take(loaded); });

    private static void LoadWords(string file, Action<string[]> take) =>
        AssetManager.Instance.LoadAsset<TextAsset>(file, loaded => { if (loaded != null) take(WordsOf(loaded.Text)); });

    public static string[] WordsOf(string text) => text.Split(Between, StringSplitOptions.RemoveEmptyEntries);

    // ---- things of their own -----------------------------------------------------------------------------------------

    /// <summary>The bar over the player at this client.</summary>
    public SceneObject? AddItem(Transform? target)
    {
        var bar = Add(BloodGo, target);
        bar?.Transform.LocalScale = new(1, 1.3f, 1);
        return bar;
    }

    public SceneObject? AddHeadInfo(Transform? target) => Add(InfoGo, target);

    public SceneObject? AddTitleHead(Transform? target) => Add(TitleGo, target);

    public SceneObject? AddPetDeathHead(Transform? target) => Add(PetDeathGo, target);

    /// <summary>Titles in a panel, where they follow nobody.</summary>
    public SceneObject? AddTitleUI(SceneObject parent) => TitleGo == null ? null : SceneObject.Copy(TitleGo, parent);

    public void UpdateHealthBar(SceneObject? go, float hp, float curHp) => go?.GetBelow<ProgressBar>(includeInactive: true)?.Value = curHp / hp;

    public void UpdateHealthBar(ProgressBar? slider, int hp, int curHp) => slider?.Value = curHp / (float)hp;

    /// <summary>Copies a template and lets it follow its target, out of sight until it is first placed.</summary>
    private SceneObject? Add(SceneObject? template, Transform? target)
    {
        if (template == null || target is not { Object.IsDestroyed: false }) return null;
        var item = SceneObject.Copy(template, MountPoint);
        var follower = item.GetOrAdd<UIFollowTarget>();
        follower.target = target;
        follower.uiCamera = Camera.ForLayer(Layers.UI);
        follower.gameCamera = Camera.Main;
        item.Transform.Position = OutOfSight;
        return item;
    }
}
