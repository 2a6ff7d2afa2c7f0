/// <summary>Keeps shaders loaded with the template that needs them.</summary>
public class OtherShaderCollection : Component
{
    public List<Shader> otherShader = [];
}
