/*
 * Builds actors and effects from packaged bundles. Enter places a copy of a model, gives it a
 * Habit that repeats its clip and lays a shadow under it; Arm and AddPlate then add to an actor
 * that stands already. Everything loaded comes through Place, which keeps the opened bundles in
 * Opened.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks.Scenery;

/// <summary>Puts actors on the stage: a model with the shadow at its feet and the plate over its head.</summary>
internal static class Cast
{
    public static readonly string[] Heroes = [.. new[] { 100001, 100002, 100003 }.Select(number => $"Model/Role/{number}/Model/{number}.assetbundle")];

    private const string Hand =
        "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 Neck/Bip001 R Clavicle/Bip001 R UpperArm/Bip001 R Forearm/Bip001 R Hand/weapon_hand";

    /// <summary>
    /// Bundles by address. None is taken out again, so a second actor of the same kind reuses the
    /// first one's bundle.
    /// </summary>
    private static readonly Dictionary<string, Bundle> Opened = [];

    /// <summary>Places a model and keeps it at one clip, which begins again whenever it is over.</summary>
    public static SceneObject Enter(string address, Vector3 at, float yaw, string clip = "")
    {
        var actor = Place(address, at);
        actor.Transform.LocalEuler = new(0, yaw, 0);
        actor.Add<Habit>().Clip = clip;
        AddShadow(actor);
        return actor;
    }

    /// <summary>The bundle of "Monster/300001" and its like.</summary>
    public static string AddressOf(string model)
    {
        // "Npc/200001" becomes Model/Npc/200001/Model/NPC_200001.assetbundle, while other kinds
        // get no prefix. A name without a slash throws.
        var (kind, id) = (model.Split('/')[0], model.Split('/')[1]);
        return $"Model/{kind}/{id}/Model/{(kind == "Npc" ? "NPC_" : "")}{id}.assetbundle";
    }

    /// <summary>Puts a weapon into an actor's right hand.</summary>
    public static void Arm(SceneObject actor, string weapon) =>
        Place($"Model/Weapon/{weapon}.assetbundle", default).SetParent(actor.Find(Hand));

    /// <summary>Shows an effect, again and again if it ends by itself.</summary>
    public static void Effect(string name, Vector3 at, float every = 0)
    {
        var effect = Place($"Effect/{name}.assetbundle", at);
        Restart(); // what has begun before it was placed would stay behind
        // With every at 0 no timer is set, and the effect is started just once.
        if (every > 0) Timers.Repeat(every, every, 0, Restart);

        void Restart()
        {
            effect.SetActive(false);
            effect.SetActive(true);
        }
    }

    private static SceneObject Place(string address, Vector3 at)
    {
        if (!Opened.TryGetValue(address, out var bundle))
            Opened[address] = bundle = Bundle.Open(Path.Combine(App.Platform.PackagedFolder, address));
        // The bundle's main object is only the pattern; a copy is placed, so that actors of one
        // kind can stand in different places.
        var placed = SceneObject.Copy((SceneObject)bundle.Main!);
        placed.Transform.Position = at;
        return placed;
    }

    private static void AddShadow(SceneObject actor)
    {
        var box = actor.Get<BoxCollider>();
        // The shadow follows the collider's ground plan: 0.6 by 0.5 gives 1.14 by 0.95. A model
        // without a collider gets 1 by 1.
        AddShadow(default, box == null ? Vector2.One : new Vector2(box.Size.X, box.Size.Z) * 1.9f, actor);
    }

    /// <summary>
    /// The place counts from under if that is given, else from the world. The sprite is turned flat
    /// and lifted by 0.02, so that it does not lie in the same plane as the ground.
    /// </summary>
    public static void AddShadow(Vector3 at, Vector2 size, SceneObject? under = null)
    {
        var shadow = new SceneObject("FootShadow", under).Add<WorldSprite>();
        shadow.Texture = BuiltInPictures.SoftDisc;
        shadow.Color = new(0.10f, 0.08f, 0.16f, 0.85f);
        shadow.Size = size;
        shadow.Transform.LocalPosition = at + new Vector3(0, 0.02f, 0);
        shadow.Transform.LocalEuler = new(90, 0, 0);
    }

    public static void AddPlate(SceneObject actor, Panel panel, string name, Color color, string title = "")
    {
        // The top of the collider is its centre plus half its height: centre 0.9 and height 1.8
        // give 1.8, and the plate hangs at 2.02. Without a collider 1.5 is taken.
        var top = actor.Get<BoxCollider>() is { } box ? box.Center.Y + box.Size.Y / 2 : 1.5f;
        var over = new SceneObject("head", actor);
        over.Transform.LocalPosition = new(0, top + 0.22f, 0);

        // The plate belongs to the panel and not to the actor; it only follows the "head" point,
        // which moves with the actor.
        var plate = new SceneObject("plate " + name, panel.Object);
        plate.Add<UIFollowTarget>().target = over.Transform;
        Write(plate, name, 0, 16, color);
        if (title != "") Write(plate, title, 17, 12, Color.Bytes(255, 224, 150));
    }

    private static void Write(SceneObject plate, string text, float height, int size, Color color)
    {
        var label = new SceneObject(text, plate).Add<Label>();
        label.Overflow = Overflow.Free;
        label.FontSize = size;
        label.Color = color;
        label.Text = text;
        label.Effect = TextEffect.Outline;
        label.EffectColor = Color.Bytes(52, 26, 34);
        label.EffectSize = 1.6f;
        label.Transform.LocalPosition = new(0, height, 0);
    }
}
