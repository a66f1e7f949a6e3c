namespace com.game.manager;

/// <summary>Changes how single models look for a while: tinted when hit, flat white, faded.</summary>
public static class ModelEffectManager
{
    /// <summary>From here on a model counts as opaque.</summary>
    private const float Opaque = 0.99f;
    private const string AlphaName = " (Alpha)";

    /// <summary>Mark a material by its name: drawn see-through for now, or given back its own shader.</summary>
    private const string Changed = "Changed", Restored = "MyBaby";

    private static readonly Material PurecolorMaterial = new() { Shader = Shader.PureColor };
    private static readonly Material SpriteDefaultMaterial = new() { Shader = Shader.Normal };

    /// <summary>The own shaders of all materials that were faded on this map.</summary>
    private static readonly Dictionary<Material, Shader> cachedShader = [];

    /// <summary>Tints a model; how far it can be seen through stays.</summary>
    public static void ShowSpriteColorEffect(SceneObject? model, Color color)
    {
        foreach (var mesh in Below<SkinnedMesh>(model)) mesh.Tint = color.WithAlpha(mesh.Tint.A);
    }

    public static void RemoveSpriteColorEffect(SceneObject? model) => ShowSpriteColorEffect(model, Color.White);

    /// <summary>Shows only the outline of a model that is drawn as sprites.</summary>
    public static void ShowPuleColor(SceneObject? model) => Paint(model, PurecolorMaterial);

    public static void RemovePuleColor(SceneObject? model) => Paint(model, SpriteDefaultMaterial);

    /// <summary>Called by scripts for what they have loaded. Shaders come with their materials, so nothing is left to do.</summary>
    public static void ReloadShader(SceneObject? obj) { }

    /// <param name="isReset">Makes no difference; scripts still say it.</param>
    public static void ChangeAlpha(SceneObject? model, float alpha, bool isReset = false)
    {
        // The tint, not the colour: a shadow is half transparent by itself and stays so.
        foreach (var sprite in Below<WorldSprite>(model)) sprite.Material.Tint = sprite.Material.Tint.WithAlpha(alpha);
        foreach (var mesh in Below<MeshRenderer>(model))
        {
            ChangeMaterialShader(mesh.Material, alpha);
            mesh.Tint = mesh.Tint.WithAlpha(alpha);
        }
    }

    /// <summary>An opaque shader cannot fade: as long as it must, the material gets one that can.</summary>
    public static void ChangeMaterialShader(Material material, float alpha)
    {
        if (material.Shader == Shader.Add) return;
        if (alpha < Opaque && material.Name != Changed)
        {
            material.Name = Changed;
            cachedShader.TryAdd(material, material.Shader);
            material.Shader = SeeThrough(material.Shader);
        }
        else if (alpha >= Opaque && material.Name == Changed && cachedShader.TryGetValue(material, out var own)) Restore(material, own);
    }

    /// <summary>On a change of map.</summary>
    public static void Clear()
    {
        foreach (var (material, own) in cachedShader)
            if (material.Name == Changed) Restore(material, own);
        cachedShader.Clear();
    }

    /// <summary>Lets an actor's model dissolve: for now it is only given the time for it.</summary>
    public static void Dissolve(BaseControler? controler, Action callback)
    {
        if (controler == null) return;
        if (Below<SkinnedMesh>(controler.Object).Count == 0) callback();
        else Timers.After(0, callback);
    }

    private static Shader SeeThrough(Shader shader)
    {
        if (!shader.Name.Contains("swan")) return Shader.Faded;
        return shader.Name.Contains(AlphaName) ? shader : Shader.Find(shader.Name + AlphaName) ?? Shader.Faded;
    }

    private static void Restore(Material material, Shader own)
    {
        material.Name = Restored;
        material.Shader = own;
    }

    private static void Paint(SceneObject? model, Material material)
    {
        foreach (var sprite in Below<WorldSprite>(model)) sprite.Material = material;
    }

    /// <summary>Flashes and fades ask every frame; the answer holds until the next question.</summary>
    private static List<T> Below<T>(SceneObject? model) where T : class
    {
        Found<T>.List.Clear();
        model?.Collect(Found<T>.List, includeInactive: true);
        return Found<T>.List;
    }

    private static class Found<T>
    {
        public static readonly List<T> List = [];
    }
}
