namespace com.game.utils;

public static class ShaderUtils
{
    /// <summary>Gives the material the shader of that name, if there is one.</summary>
    public static void RefreshShader(Material material, string shaderName) => material.Shader = Shader.Find(shaderName) ?? material.Shader;
}
