namespace com.world.bases;

// What floats over the actor. It lies in the interface and only follows, so the controller ends it.
public partial class BaseControler
{
    public SceneObject? GoName { get; set; }
    public SceneObject? GoTitle { get; set; }
    public SceneObject? GoHp { get; set; }
    public SceneObject? GoHealth { get; set; }

    /// <summary>The name of whom the player aims at.</summary>
    public SceneObject? GoHeadInfo { get; set; }

    /// <summary>Speech, the mark of an elite monster, the time that a passing one has left, and a fallen pet's sign.</summary>
    public SceneObject? GoBossMsg { get; set; }
    public SceneObject? GoGTH { get; set; }
    public SceneObject? GoLifeTime { get; set; }
    public SceneObject? GoDeath { get; set; }

    /// <summary>Over the player, its own health; over an NPC, how often one may still enter through it.</summary>
    public SceneObject? GoNumber { get; set; }
    public SceneObject? GoNpcNum { get; set; }

    private SceneObject?[] Floating =>
        [GoName, GoTitle, GoNumber, GoBossMsg, GoGTH, GoHealth, GoHp, GoDeath, GoLifeTime, GoHeadInfo, GoNpcNum];

    private bool IsHero => Me is { Vo: PlayerVo player } && player == MeVo.instance;

    /// <summary>Where all fight all, nobody but the player has a name.</summary>
    public void SetGoNameVisible(bool val)
    {
        if (!GoName.Exists) return;
        var isNameless = MapParser.Instance is { IsLuanDou: true } or { IsKingWarFinals: true } && !IsHero;
        GoName.SetActive(val && !isNameless && Me is { IsUnwanted: false, GoBase: { IsDestroyed: false, ActiveInWorld: true } });
    }

    /// <summary>Takes name and health off another actor for good.</summary>
    public void DisposeHudView()
    {
        if (IsHero) return;
        if (GoName.Exists) GoName.Destroy();
        if (GoHp.Exists) GoHp.Destroy();
    }
}
